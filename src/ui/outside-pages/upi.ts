import { Linking } from 'react-native';
import { BuildEnv } from '#/core/config/build-env';
import { getLogger } from '#/core/logger/logger';
import UPI_APPS from './upi-apps.json';

/** Pays by an Indian payment app: whichever takes the link, else the store's offer of such apps. */
export async function handleUPIPayment(url: string): Promise<void> {
  if (await open(url)) {
    log(`Opened UPI intent: ${describeLink(url)}`);
    return;
  }
  log('No UPI app found for generic upi://, trying known apps...');
  for (const { name, scheme } of UPI_APPS) {
    const isInstalled = await Linking.canOpenURL(scheme).catch(() => false);
    log(`canOpenURL for ${name}: ${isInstalled}`);
    if (!isInstalled) continue;
    const link = url.replace('upi://', scheme);
    if (await open(link, `Failed to open with ${name}`)) {
      log(`Opened with ${name}: ${describeLink(link)}`);
      return;
    }
  }
  log('No known UPI app found, opening Play Store for UPI apps');
  const store = `${BuildEnv.appConfig.storeUrl}/store/search?q=upi%20payment%20app&c=apps`;
  if (await open(store, 'Failed to open Play Store')) log(`Opened Play Store for UPI apps: ${store}`);
}

/** Scheme and host: what follows may hold a payment or a bank's one-time token, which no log may keep. */
export const describeLink = (url: string) => /^[^:]*:(\/\/[^/?#]*)?/.exec(url)?.[0] ?? '';

async function open(url: string, onFailure?: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch (failure) {
    // The system repeats the link in its message.
    if (onFailure) log(`${onFailure}: ${String(failure).replaceAll(url, describeLink(url))}`);
    return false;
  }
}

const log = (message: string) => getLogger().debug(`[Cashier] ${message}`);
