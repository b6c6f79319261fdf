import { LANGUAGES_CODES } from 'fe-constants/markets';
import { isMobileNumberTaken, isOfAge, registerPlayer, stateCodeOf } from '../back-office/profile';
import { marketRules } from '../content/market-rules';
import { currencies } from '../content/money';
import { registrationSteps } from '../content/registration';
import type { World } from '../world/world';
import { type Call, type LayerHandlers, LayerRefusal } from './answers';
import { openSession } from './sessions';

interface Rule {
  name: string;
  isMet(value: string): boolean;
}

const matches = (name: string, pattern: RegExp): Rule => ({ name, isMet: (value) => pattern.test(value) });
const required = matches('is-required', /\S/);
const atLeast = (length: number): Rule => ({
  name: 'minimum-character-length-not-met',
  isMet: (value) => value.length >= length,
});

/** What the platform layer checks by itself, before and at the submission. */
const fieldRules: Record<string, Rule[]> = {
  emailID: [required, matches('invalid-email', /^[^\s@]+@[^\s@]+\.[^\s@]+$/)],
  password: [
    required,
    atLeast(8),
    matches('contains-whitespace', /^\S*$/),
    matches('number-required', /\d/),
    matches('should-contain-uppercase-letters', /\p{Lu}/u),
  ],
  firstName: [required, atLeast(2)],
  lastName: [required, atLeast(2)],
  countryCode: [
    required,
    {
      name: 'not-allowed',
      isMet: (country) => !marketRules['blacklisted-countries']().blacklist.includes(country),
    },
  ],
  dob: [
    required,
    { name: 'valid-date-required', isMet: (date) => !Number.isNaN(Date.parse(date)) },
    { name: 'invalid-future-date', isMet: (date) => Date.parse(date) <= Date.now() },
    { name: 'minimum-value-clause-breached', isMet: isOfAge },
  ],
};

/** Only the form of the configuration asks for these. */
const formRules: Record<string, Rule[]> = {
  ...fieldRules,
  phoneNumber: [required, matches('invalid-phone-number', /^\+?\d{6,15}$/)],
  address1: [required],
  zip: [required],
  city: [required, matches('should-contain-only-letters', /^[\p{L}\s'.-]+$/u)],
};

/** The broken rules of a value, in the form in which the app finds their texts. */
const brokenRules = (rules: Record<string, Rule[]>, field: string, value: unknown) =>
  (rules[field] ?? [])
    .filter(({ isMet }) => !isMet(String(value ?? '')))
    .map(({ name }) => ({ key: `registration.${field}.${name}` }));

const isOntario = (type: unknown) => type === 'ONTARIO';

export const registrationHandlers: LayerHandlers = {
  'GET /registration/configuration': ({ query }) =>
    isOntario(query.type)
      ? { customFormType: 'REGILY', steps: [] }
      : { customFormType: 'OSTRIX', steps: registrationSteps(query) },
  'POST /registration/validate-field': ({ body }) => {
    const field = String(body.fieldName);
    const errors = brokenRules(formRules, field, body.value);
    if (errors.length) throw new LayerRefusal({ code: 4, meta: { [field]: errors } });
    return {};
  },
  'POST /registration/player': ({ world, body, query }) => {
    const form = body.data as Record<string, unknown>;
    const rules = isOntario(body.type) ? fieldRules : formRules;
    const errors = Object.keys(rules).map(
      (field) => [field, brokenRules(rules, field, form[field])] as const,
    );
    const meta = Object.fromEntries(errors.filter(([, broken]) => broken.length));
    if (!meta.phoneNumber && isMobileNumberTaken(world, form)) {
      meta.phoneNumber = [{ key: 'registration.phoneNumber.invalid-phone-number' }];
    }
    if (Object.keys(meta).length) throw new LayerRefusal({ code: 4, meta });
    return openSession(world, openAccount(world, form, query));
  },
};

/** Where the player lives decides what they play in, the market of the form under whose rules and in which language. */
function openAccount(world: World, form: Record<string, unknown>, query: Call['query']) {
  const { license = 'curacao', iso2, market } = query;
  const country = String(form.countryCode).toLowerCase();
  const { psLocale } =
    Object.values(LANGUAGES_CODES).find(({ middlewareLocale }) => middlewareLocale === `${iso2}_${market}`) ??
    LANGUAGES_CODES.en;
  const player = registerPlayer(world, {
    language: psLocale,
    ecrCurrency: currencies[country]?.currency,
    ...form,
    state: stateCodeOf(form.state),
  });
  player.jurisdiction = license;
  return player;
}
