import {
  type AnyObject,
  addMethod,
  type Flags,
  type Maybe,
  type StringSchema,
  string,
  type TestContext,
} from 'yup';
import { PASSWORD_VALIDATION_PATTERNS } from '#/constants/auth';
import { EMAIL_PATTERN } from '#/constants/formats';
import { OSTRIX_REGISTRATION_ERROR_TRANSLATION_MAP } from '#/constants/registration-errors';
import { lookup } from '#/constants/table';
import { checkConfiguredRule } from './configured-rules';
import { checkIsAdult } from './dates';
import { checkPasswordKinds } from './password';
import { checkEmailWithBackOffice, checkPhoneWithBackOffice, checkWithPlatformLayer } from './remote-checks';
import type { FieldError } from './validate';

/**
 * The schema library with the app's own rules. Schemas are built from here only, so that none is built before
 * the rules are there. Messages are translation keys.
 */
export { array, boolean, date, mixed, number, object, string } from 'yup';

declare module 'yup' {
  interface StringSchema<
    TType extends Maybe<string> = string | undefined,
    TContext = AnyObject,
    TDefault = undefined,
    TFlags extends Flags = '',
  > {
    /** Must be there and follow the operator's own rule for the field. */
    fieldValidation(requiredMessage: string): this;
    emailExternalValidation(): this;
    fieldExternalValidation(): this;
    phoneValidation(): this;
    phoneAvailabilityCheck(): this;
    dobValidation(errorPath?: string): this;
    dateValidation(): this;
    passwordValidation(errorPath?: string): this;
    dynamicFieldValidation(): this;
  }
}

type Check = (value: string, context: TestContext) => FieldError | Promise<FieldError>;

/** A check that names its error. Of an empty value only `required` speaks. */
function addCheck(schema: StringSchema, name: string, check: Check, errorPath?: string): StringSchema {
  return schema.test(name, (value, context) => {
    const judge = (message: FieldError) =>
      !message || context.createError({ message, path: errorPath ?? context.path });
    const answer = value ? check(value, context) : undefined;
    return answer instanceof Promise ? answer.then(judge) : judge(answer);
  });
}

const { whitespace, minLength } = PASSWORD_VALIDATION_PATTERNS;

const rules: Record<string, (this: StringSchema, argument?: string) => StringSchema> = {
  fieldValidation(message) {
    return this.trim().required(message).dynamicFieldValidation();
  },
  /** Replaces the library's own. */
  email() {
    return this.trim().required('errors.emailRequired').matches(EMAIL_PATTERN, 'errors.emailInvalid');
  },
  emailExternalValidation() {
    // The login asks for the same: with another address nobody would get in again.
    const schema = this.email();
    return addCheck(schema, 'is-email-unique', checkEmailWithBackOffice);
  },
  fieldExternalValidation() {
    // A field without a text of its own may stay empty here: the platform layer decides about the whole form.
    const schema = this.trim().required(
      ({ path }) => lookup(OSTRIX_REGISTRATION_ERROR_TRANSLATION_MAP, path)?.['is-required'] ?? '',
    );
    return addCheck(schema, 'external-validation', checkWithPlatformLayer);
  },
  phoneValidation() {
    return this.trim()
      .required('errors.phoneNumberRequired')
      .matches(/^[\d \-()]*$/, 'errors.phoneNumberInvalid')
      .dynamicFieldValidation();
  },
  phoneAvailabilityCheck() {
    return addCheck(this, 'is-phone-available', checkPhoneWithBackOffice);
  },
  dobValidation(errorPath) {
    return addCheck(this.required('errors.dobRequired'), 'dob', checkIsAdult, errorPath);
  },
  dateValidation() {
    return this.dobValidation('dob');
  },
  passwordValidation(errorPath = 'password') {
    return this.required('errors.passwordRequired')
      .nullable()
      .matches(whitespace, 'errors.passwordContainWhitespace')
      .test('isValid', (value, { createError }) => {
        const message = checkPasswordKinds(value);
        return !message || createError({ message, path: errorPath });
      })
      .matches(minLength, 'errors.passwordMinlength') as StringSchema;
  },
  dynamicFieldValidation() {
    return addCheck(this, 'dynamic-field-validation', checkConfiguredRule);
  },
};

for (const [name, rule] of Object.entries(rules)) addMethod(string, name, rule);
