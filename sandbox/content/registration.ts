/*
 * Describes the registration form as three steps of fields, with every label in English, Finnish
 * and French. Small builders make the fields, `step` wraps them with texts for each locale, and
 * `registrationSteps` puts the form together anew on each call. The market changes only the
 * preferred countries: its own code, or DE, IE and NL when it has none or is `ROW`. The phone
 * field takes that list as an array, the country field as a JSON string.
 */
import type {
  FieldGroup,
  RegistrationField,
  RegistrationStep,
  StepLocalisation,
} from '../../src/api/platform-layer/registration';
import type { AsWritten } from './as-written';
import type { Language, Market } from './languages';

/** In English, Finnish and French. */
type Words = [english: string, finnish: string, french: string];

/**
 * Spreads three languages over four locale keys; English serves both `DEFAULT` and `en_CA`. The
 * texts may be plain strings, as for labels, or whole objects, as for steps.
 */
const localised = <Text>(texts: Record<Language, Text>) => ({
  DEFAULT: texts.en,
  en_CA: texts.en,
  fi_FI: texts.fi,
  fr_CA: texts.fr,
});
const inLanguages = ([en, fi, fr]: Words) => localised({ en, fi, fr });

const LABELS: Record<string, Words> = {
  emailID: ['Email', 'Sähköposti', 'Courriel'],
  password: ['Password', 'Salasana', 'Mot de passe'],
  firstName: ['First name', 'Etunimi', 'Prénom'],
  lastName: ['Last name', 'Sukunimi', 'Nom'],
  sex: ['Gender', 'Sukupuoli', 'Genre'],
  dob: ['Date of birth', 'Syntymäaika', 'Date de naissance'],
  phoneNumber: ['Phone number', 'Puhelinnumero', 'Numéro de téléphone'],
  countryCode: ['Country', 'Maa', 'Pays'],
  state: ['Province', 'Provinssi', 'Province'],
  address1: ['Street and number', 'Katuosoite', 'Numéro et rue'],
  zip: ['Postcode', 'Postinumero', 'Code postal'],
  city: ['Town', 'Kaupunki', 'Ville'],
  bonusCode: ['Bonus code', 'Bonuskoodi', 'Code bonus'],
};

/**
 * Looks its label up by the provider's name. `more` is spread last, so it can replace anything set
 * here, the type and placeholder included.
 */
const field = (
  providerFieldName: string,
  type: RegistrationField['type'] = 'text',
  more: Partial<RegistrationField> = {},
): RegistrationField => {
  // A name without a label stands in for itself in all three languages, as `screenName` does among
  // the shadow fields.
  const words = LABELS[providerFieldName] ?? [providerFieldName, providerFieldName, providerFieldName];
  return {
    providerFieldName,
    type,
    displayName: words[0],
    placeholder: inLanguages(words),
    ...more,
  };
};

const group = (...fields: RegistrationField[]): FieldGroup => ({ isGroup: true, fields });
/**
 * The shares within a group add up to 100: 50 and 50 for the names, 40 and 60 for postcode and
 * town.
 */
const share = (percent: number) => ({ cssClassname: `fb-${percent}` });
/**
 * Takes the name alone, which lets it be handed straight to `map`. With `field` in its place, the
 * index would arrive as the type and the array as `more`.
 */
const shadow = (name: string) => field(name, 'shadow');

/**
 * Keys are a country code and a suffix, with `DEFAULT-format` beside them. The phone formats below
 * have no such default entry.
 */
const DATE_FORMATS = {
  'DEFAULT-format': 'DD/MM/YYYY',
  'CA-format': 'YYYY-MM-DD',
  'FI-format': 'DD.MM.YYYY',
  'EE-format': 'DD.MM.YYYY',
  'NO-format': 'DD.MM.YYYY',
};

const PHONE_FORMATS = {
  'CA-format': '(...) ...-....',
  'FI-format': '... ... ....',
  'NO-format': '... .. ...',
};

/**
 * Each country has a mask and a regex that must agree, and one whose mask is digits only also
 * stands in `countriesWithNumericZipCode`. The regexes are strings, hence the doubled backslashes.
 * Canada's wants the space: `K1A 0B6` matches, `K1A0B6` does not.
 */
const POSTCODES = {
  'CA-format': 'A9A 9A9',
  'CA-regex': '^[A-Za-z]\\d[A-Za-z] \\d[A-Za-z]\\d$',
  'FI-format': '99999',
  'FI-regex': '^\\d{5}$',
  'EE-format': '99999',
  'EE-regex': '^\\d{5}$',
  'IN-format': '999999',
  'IN-regex': '^\\d{6}$',
  'NO-format': '9999',
  'NO-regex': '^\\d{4}$',
  'NZ-format': '9999',
  'NZ-regex': '^\\d{4}$',
  countriesWithNumericZipCode: ['FI', 'EE', 'IN', 'NO', 'NZ'],
};

/** What the list of countries begins with. */
const preferredCountriesOf = ({ market }: Market) =>
  market && market !== 'ROW' ? [market] : ['DE', 'IE', 'NL'];

/**
 * The order is that of the steps, since a step finds its name here by its position. A new step
 * needs an entry at the same index.
 */
const STAGES: Words[] = [
  ['Account', 'Tili', 'Compte'],
  ['About you', 'Tietosi', 'Vous'],
  ['Address', 'Osoite', 'Adresse'],
];

interface Step extends Omit<AsWritten<RegistrationStep>, 'localisation'> {
  localisation: Record<string, StepLocalisation>;
}

/**
 * `more` may replace the type, position or fields, but not the localisation, which is set after
 * it.
 */
function step(
  position: number,
  fields: RegistrationStep['fields'],
  more: Partial<AsWritten<RegistrationStep>> = {},
  texts: Partial<Record<keyof StepLocalisation, Words>> = {},
): Step {
  // The number is an index into `Words`, so 0, 1 and 2 must stay English, Finnish and French. For
  // position 1 in English the name is `About you`, and of the three stages only the second is
  // selected. Extra texts come last and would win over a name or stages of the same key.
  const textsIn = (language: 0 | 1 | 2): StepLocalisation => ({
    name: STAGES[position]?.[language],
    stages: STAGES.map((words, index) => ({
      body: { name: words[language], selected: index === position },
    })),
    ...Object.fromEntries(Object.entries(texts).map(([name, words]) => [name, words[language]])),
  });
  return {
    type: 'FIELDS',
    position,
    fields,
    ...more,
    localisation: localised({ en: textsIn(0), fi: textsIn(1), fr: textsIn(2) }),
  };
}

/** The form of a market. Ontario's players are registered on the page of an identity service instead. */
export const registrationSteps = (market: Market): Step[] => [
  step(
    0,
    [
      field('emailID', 'text', { case: 'lowercase' }),
      field('password', 'password'),
      ...['screenName', 'channel', 'subChannel', 'affiliateId', 'trackerId', 'bannerId', 'isTestUser'].map(
        shadow,
      ),
    ],
    { marketingContentType: 'PROMOTION', marketingContentId: 501 },
    {
      description: [
        '<p>It takes less than two minutes.</p>',
        '<p>Tämä vie alle kaksi minuuttia.</p>',
        '<p>Cela prend moins de deux minutes.</p>',
      ],
    },
  ),
  step(1, [
    group(field('firstName', 'text', share(50)), field('lastName', 'text', share(50))),
    field('sex', 'switch', { options: ['F:labels.female', 'M:labels.male'] }),
    field('dob', 'date', { thirdPartyVerificationMeta: DATE_FORMATS }),
    field('phoneNumber', 'number', {
      thirdPartyVerificationMeta: { ...PHONE_FORMATS, preferredCountries: preferredCountriesOf(market) },
    }),
  ]),
  step(
    2,
    [
      field('countryCode', 'select', {
        externalOptionMeta: { countryCode: {} },
        isCountryProp: true,
        thirdPartyVerificationMeta: {
          preferredCountries: JSON.stringify(preferredCountriesOf(market)),
          dependentFields: JSON.stringify(['state', 'zip', 'dob', 'phoneNumber', 'phoneIsdCode']),
        },
      }),
      field('state', 'select', {
        externalOptionMeta: { state: {} },
        conditionalRenderMeta: { countryCode: ['CA'] },
      }),
      field('address1'),
      group(
        field('zip', 'pattern', { ...share(40), case: 'uppercase', thirdPartyVerificationMeta: POSTCODES }),
        field('city', 'text', share(60)),
      ),
      field('bonusCode', 'text', {
        isOptional: true,
        case: 'uppercase',
        tooltipContent: inLanguages([
          'A friend or an advert may have given you one.',
          'Olet voinut saada sen ystävältä tai mainoksesta.',
          'Un ami ou une publicité a pu vous en donner un.',
        ]),
      }),
    ],
    { marketingConsent: true },
    {
      termsDescription: [
        '<p>By joining you accept our <a href="/terms-and-conditions">terms and conditions</a>.</p>',
        '<p>Liittymällä hyväksyt <a href="/terms-and-conditions">käyttöehtomme</a>.</p>',
        '<p>En vous inscrivant, vous acceptez nos <a href="/terms-and-conditions">conditions générales</a>.</p>',
      ],
    },
  ),
];
