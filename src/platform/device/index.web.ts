import { buildSettings } from '#/platform/build-settings';

export const applicationId: string = 'com.zevlora.app';

export const installedVersion: string = buildSettings.appVersion;

export const isOTA: boolean = false;

export const getUserAgent = async (): Promise<string> => navigator.userAgent;

export const getFontScale = (): number => 1;

/** A browser runs on the machine itself. */
export const rewriteLocalhostForAndroidEmulator = <Url extends string | null | undefined>(url: Url) => url;

export const applicationName: string = 'Zevlora';
