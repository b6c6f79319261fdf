import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Updates from 'expo-updates';
import { PixelRatio } from 'react-native';
import { buildSettings } from '#/platform/build-settings';

export const applicationId: string = Application.applicationId ?? '';

export const installedVersion: string = Application.nativeApplicationVersion ?? '';

/** Other scripts run than those of the package, whose version they share. */
export const isOTA: boolean = Updates.isEnabled && !Updates.isEmbeddedLaunch;

export const getUserAgent = async (): Promise<string> => (await Constants.getWebViewUserAgentAsync()) ?? '';

export const getFontScale = (): number => PixelRatio.getFontScale();

/** A development build runs in an emulator, which reaches the machine around it under an address of its own. */
export function rewriteLocalhostForAndroidEmulator(url: string): string;
export function rewriteLocalhostForAndroidEmulator(url: string | null | undefined): string | null | undefined;
export function rewriteLocalhostForAndroidEmulator(url: string | null | undefined) {
  return (buildSettings.env === 'dev' && url?.replace('localhost', '10.0.2.2')) || url;
}

/** As the phone shows it under the icon. */
export const applicationName: string = Application.applicationName ?? '';
