/** What `tools/seal` makes of the deployment's settings file and the build carries. */
export interface BuildSettings {
  appVersion: string;
  env: string;
  predefinedEnv: string;
  partnerID: string;
  labelID: string;
  /** Accounts whose e-mail begins with it count as tests, in production too; an empty one switches that off. */
  testUserPrefix?: string;
  modulesSupport: Record<'appsFlyer' | 'firebase' | 'msClarity' | 'mixpanel', boolean>;
  /** Datadog's service name begins with the prefix; requests to the host carry its trace headers. */
  monitoring: { servicePrefix: string; firstPartyHost: string };
  /** Milliseconds that the loading screen shows at least, where a deployment does not wait for the brand video. */
  minimumLoadingTime?: number;
  /** The app configuration document, enciphered. */
  appConfig: string;
  /** Two halves that give the document's passphrase when laid over each other. */
  appConfigKey: [string, string];
}
