/** `npm run seal -- <environment>`: prints the build settings made of settings/<environment>.json. */
const { createCipheriv, createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const readJson = (path) => JSON.parse(readFileSync(join(__dirname, path), 'utf8'));

/** Without one of these the app does not start, or no back end takes it. */
const NEEDED = ['env', 'predefinedEnv', 'partnerID', 'labelID', 'passphrase', 'appConfig'];
const NEEDED_BY_APP = [
  'host',
  'defaultBrandWebsiteUrl',
  'brandWebsiteUrlPattern',
  'storeUrl',
  'deeplinkingPrefixes',
  'API_AUTH_TOKEN',
  'API_AUTH_CLIENT',
  'SECRET_KEY',
];

const NO_SERVICES = { appsFlyer: false, firebase: false, msClarity: false, mixpanel: false };

function readSettings(environment) {
  const name = `settings/${environment}.json`;
  if (!existsSync(join(__dirname, '..', name))) throw new Error(`There is no ${name}.`);
  const settings = readJson(`../${name}`);
  const missing = findMissing(settings);
  if (missing.length) throw new Error(`${name} lacks ${missing.join(', ')}: see the table in README.md.`);
  return {
    ...settings,
    modulesSupport: { ...NO_SERVICES, ...settings.modulesSupport },
    monitoring: settings.monitoring ?? { servicePrefix: '', firstPartyHost: '' },
  };
}

function findMissing(settings) {
  const { env, appConfig = {}, monitoring = {} } = settings;
  const app = { ...appConfig[env], ...appConfig.common };
  return [
    ...NEEDED.filter((name) => !settings[name]),
    ...NEEDED_BY_APP.filter((name) => !app[name]).map((name) => `appConfig.common.${name}`),
    ...(app.datadog ? ['servicePrefix', 'firstPartyHost'] : [])
      .filter((name) => !monitoring[name])
      .map((name) => `monitoring.${name}`),
  ];
}

/** The same settings always give the same bytes, so that a build can be repeated. */
function sealSettings({ appConfig, passphrase, googleServicesFile, chatRegion, ...plain }) {
  const text = JSON.stringify(appConfig);
  const salt = digest('sha256', passphrase, text).subarray(0, 8);
  return {
    ...plain,
    appVersion: readJson('../package.json').version,
    appConfig: encipher(text, passphrase, salt),
    appConfigKey: split(passphrase, salt),
  };
}

/** OpenSSL's salted format, as `openssl enc -aes-256-cbc -md md5 -a` writes it. */
function encipher(text, passphrase, salt) {
  let block = Buffer.alloc(0);
  let material = block;
  while (material.length < 48) {
    block = digest('md5', block, passphrase, salt);
    material = Buffer.concat([material, block]);
  }
  const cipher = createCipheriv('aes-256-cbc', material.subarray(0, 32), material.subarray(32));
  return Buffer.concat([Buffer.from('Salted__'), salt, cipher.update(text, 'utf8'), cipher.final()]).toString(
    'base64',
  );
}

/** The passphrase is not to be read in the package: the app lays the two halves over each other. */
function split(passphrase, salt) {
  const bytes = Buffer.from(passphrase);
  const mask = Buffer.alloc(bytes.length);
  for (let at = 0; at < bytes.length; at += 32) digest('sha256', salt, String(at), passphrase).copy(mask, at);
  return [mask, bytes.map((byte, at) => byte ^ mask[at])].map((half) => Buffer.from(half).toString('base64'));
}

function digest(algorithm, ...parts) {
  const hash = createHash(algorithm);
  for (const part of parts) hash.update(part);
  return hash.digest();
}

exports.readSettings = readSettings;
exports.sealSettings = sealSettings;

if (require.main === module) {
  console.log(JSON.stringify(sealSettings(readSettings(process.argv[2] ?? 'sandbox')), null, 2));
}
