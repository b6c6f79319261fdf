import { string } from './schema';

/** The checks that a form description can name; each tells its error at the given path. */
export const customValidators = {
  dob: (errorPath = 'dob') => string().dobValidation(errorPath),
  password: (errorPath = 'password') => string().passwordValidation(errorPath),
};
