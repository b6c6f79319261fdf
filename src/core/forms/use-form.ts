import { useRef, useState } from 'react';
import { usePress } from '../hooks/use-press';
import { dependsOn, isStillAsked } from './companions';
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
  /** Refused by whoever the form was sent to: leaving the field does not make the same value right again. */
  const refused = useRef(new Set<Name>());
  const names = Object.keys(fields) as Name[];

  const setError = (name: Name, error: FieldError) => setErrors((others) => ({ ...others, [name]: error }));

  const change = (name: Name, value: unknown) => {
    latest.current = { ...latest.current, [name]: value };
    setValues(latest.current);
    refused.current.delete(name);
    setError(name, null);
    const dependents = names.filter((one) => dependsOn(one, name) && latest.current[one]);
    if (dependents.length) check(dependents, latest.current);
  };

  const check = async (checked: readonly Name[], asked: FormValues<Name>): Promise<ErrorMap<Name>> => {
    setBusyFields((others) => [...others, ...checked]);
    const found = await validateFormAsync(fields, asked, checked);
    setBusyFields((others) => others.filter((name) => !checked.includes(name)));
    const current = checked.filter((name) => isStillAsked(name, asked, latest.current));
    setErrors((others) => ({ ...others, ...Object.fromEntries(current.map((name) => [name, found[name]])) }));
    return found;
  };

  const checkField = async (name: Name) => {
    if (!refused.current.has(name)) await check([name], latest.current);
  };

  const focus = (name: Name) => inputs.current.get(name)?.focus();

  /** What is typed meanwhile is checked, too. */
  const findFault = async (): Promise<Name | undefined> => {
    const asked = latest.current;
    const found = await check(names, asked);
    return latest.current === asked ? names.find((name) => found[name]) : findFault();
  };

  const [press, isSubmitting] = usePress(async (send: (values: FormValues<Name>) => unknown) => {
    const fault = await findFault();
    if (!fault) return send(latest.current);
    focus(fault);
  });
  /** Hands the values over if all of them pass. Further presses do nothing until that is done. */
  const submit = press as <Result>(
    send: (values: FormValues<Name>) => Result,
  ) => Promise<Awaited<Result> | undefined>;

  return {
    values,
    errors,
    isSubmitting,
    /** Every field was filled in from the start or by the player, and none has an error. */
    isComplete: names.every((name) => errors[name] === null),
    change,
    setError(name: Name, error: FieldError) {
      refused.current.add(name);
      setError(name, error);
    },
    checkField,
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
      onChangeText: (text: string) => change(name, filterOf(fields[name])(text, latest.current)),
      onBlur: () => {
        checkField(name);
      },
    }),
  };
}

const unfiltered = (text: string) => text;

const filterOf = (field: FormFields[string]) =>
  (typeof field === 'object' && field?.filterValue) || unfiltered;
