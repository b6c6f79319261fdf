import { signal } from '@preact/signals-core';
import { createContext, use } from 'react';
import { createAccountOpener } from '../open-account';

export type StepData = Readonly<Record<string, string | null | undefined>>;

/**
 * What the player has filled in, for as long as the sign-up is open: going back and forth loses nothing. It goes
 * from step to step here and not through the routes, because their parameters reach those who watch the navigation.
 */
export const createSignup = () => ({
  step1Data: signal<StepData>({}),
  step2Data: signal<StepData>({}),
  accounts: createAccountOpener(),
});

export const SignupContext = createContext(createSignup());
export const useSignup = () => use(SignupContext);
