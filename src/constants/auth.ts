export * from 'fe-constants/auth';

/** The login state in which a static content element is shown. */
export const LOGIN_STATUS = { LOGGED_IN: 'loggedIn', LOGGED_OUT: 'loggedOut' } as const;

/** What a new password is made of; each pattern matches a text that fulfils its rule. */
export const PASSWORD_VALIDATION_PATTERNS = {
  whitespace: /^\S*$/,
  minLength: /^.{8,}$/,
  requireLowerCase: /[a-zß-öø-ÿ]/,
  requireNumber: /\d/,
  requireSymbol: /[^\s\dA-Za-zÀ-ÖØ-öø-ÿ]/,
  requireUpperCase: /[A-ZÀ-ÖØ-Þ]/,
} as const;
