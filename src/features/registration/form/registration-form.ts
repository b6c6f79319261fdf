import { type Signal, signal } from '@preact/signals-core';
import { createContext, use } from 'react';
import { isSecret } from '#/core/errors/redaction';
import { registrationDataSignal } from '#/core/events/signals';
import type { ErrorMap, FieldError } from '#/core/forms/validate';
import { useSignalValue } from '#/core/signals';
import { type AccountOpener, createAccountOpener } from '../open-account';

export type RegistrationData = Readonly<Record<string, unknown>>;

/** What all steps of an open registration share. Values live in memory only. */
export interface RegistrationForm {
  data: Signal<RegistrationData>;
  errors: Signal<Readonly<ErrorMap>>;
  /** Names of the fields whose check is under way. */
  validating: Signal<readonly string[]>;
  /** The typed e-mail has an account already: the step then logs in. */
  isEmailKnown: Signal<boolean>;
  accounts: AccountOpener;
}

/** Begins with what was typed into a registration that was closed. */
export const createRegistrationForm = (): RegistrationForm => ({
  data: signal(registrationDataSignal.peek()),
  errors: signal({}),
  validating: signal([]),
  isEmailKnown: signal(false),
  accounts: createAccountOpener(),
});

export const OstrixRegistrationContext = createContext(createRegistrationForm());

export const useRegistrationForm = () => use(OstrixRegistrationContext);
export const useRegistrationData = () => useSignalValue(useRegistrationForm().data);
export const useRegistrationErrors = () => useSignalValue(useRegistrationForm().errors);

/** Lays the change over the form and keeps all but the secrets for a registration that is opened again. */
export function changeData({ data }: RegistrationForm, change: RegistrationData): void {
  data.value = { ...data.peek(), ...change };
  registrationDataSignal.value = Object.fromEntries(
    Object.entries(data.peek()).filter(([name]) => !isSecret.key(name)),
  );
}

export function setErrors({ errors }: RegistrationForm, change: ErrorMap): void {
  errors.value = { ...errors.peek(), ...change };
}

export const setError = (form: RegistrationForm, name: string, error: FieldError) =>
  setErrors(form, { [name]: error });

export const setValidating = ({ validating }: RegistrationForm, name: string, isBusy: boolean) => {
  const others = validating.peek().filter((one) => one !== name);
  validating.value = isBusy ? [...others, name] : others;
};
