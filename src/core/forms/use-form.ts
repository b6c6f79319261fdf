import { useRef, useState } from 'react';
import { usePress } from '../hooks/use-press';
import { errorText } from './error-text';
import { type FormFields, initFormData, initFormErrors, validateFormAsync } from './form-state';
import type { ErrorMap, FieldError } from './validate';

interface Focusable {
  focus(): void;
}

export type FormValues<Name extends string> = Record<Name, unknown>;

/**
 * The values, errors and checks of a form. A field is checked when the player leaves it and all are when the form is
 * sent; the first fault then gets the focus. A check's answer counts only for the value that was asked about.
 */
export function useForm<Name extends string>(fields: FormFields<Name>) {
  const [values, setValues] = useState<FormValues<Name>>(() => initFormData(fields));
  const [errors, setErrors] = useState<ErrorMap<Name>>(() => initFormErrors(fields));
  const [busyFields, setBusyFields] = useState<readonly Name[]>([]);
  const latest = useRef(values);
  const inputs = useRef(new Map<Name, Focusable>());
  const names = Object.keys(fields) as Name[];

  const setError = (name: Name, error: FieldError) => setErrors((others) => ({ ...others, [name]: error }));

  const change = (name: Name, value: unknown) => {
    latest.current = { ...latest.current, [name]: value };
    setValues(latest.current);
    setError(name, null);
  };

  const check = async (checked: readonly Name[]): Promise<ErrorMap<Name>> => {
    const asked = latest.current;
    setBusyFields((others) => [...others, ...checked]);
    const found = await validateFormAsync(fields, asked, checked);
    setBusyFields((others) => others.filter((name) => !checked.includes(name)));
    const current = checked.filter((name) => latest.current[name] === asked[name]);
    setErrors((others) => ({ ...others, ...Object.fromEntries(current.map((name) => [name, found[name]])) }));
    return found;
  };

  const focus = (name: Name) => inputs.current.get(name)?.focus();

  /** Hands the values over if all of them pass. Further presses do nothing until that is done. */
  const [submit, isSubmitting] = usePress(async (send: (values: FormValues<Name>) => unknown) => {
    const found = await check(names);
    const fault = names.find((name) => found[name]);
    if (fault) focus(fault);
    else await send(latest.current);
  });

  return {
    values,
    errors,
    isSubmitting,
    /** Every field was filled in from the start or by the player, and none has an error. */
    isComplete: names.every((name) => errors[name] === null),
    change,
    setError,
    checkField: (name: Name) => check([name]),
    submit,
    focus,
    /** What a text field of the form is drawn with. */
    field: (name: Name) => ({
      ref: (input: Focusable | null) => {
        if (input) inputs.current.set(name, input);
        else inputs.current.delete(name);
      },
      value: String(values[name] ?? ''),
      error: Boolean(errors[name]),
      helperText: errorText(errors[name]),
      isValidating: busyFields.includes(name),
      onChangeText: (text: string) => change(name, filterOf(fields[name])(text)),
      onBlur: () => {
        check([name]);
      },
    }),
  };
}

const unfiltered = (text: string) => text;

const filterOf = (field: FormFields[string]) =>
  (typeof field === 'object' && field?.filterValue) || unfiltered;
