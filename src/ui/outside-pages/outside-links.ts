import { Linking } from 'react-native';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { describeLink, handleUPIPayment } from './upi';

/** Hands links to other apps to the phone. True when the web view must not load the link itself. */
export function handleCustomSchemes(url: string): boolean {
  if (url.startsWith('upi://')) {
    handleUPIPayment(url);
    return true;
  }
  if (/^(https?:\/\/|about:blank)/.test(url)) return false;
  openOutside(url);
  return true;
}

async function openOutside(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
  } catch (failure) {
    if (url.startsWith('intent://') && openIntent(url)) return;
    getLogger().warn("Couldn't open a custom schema", { url: describeLink(url), failure: String(failure) });
  }
}

function openIntent(url: string): boolean {
  try {
    handleCustomSchemes(convertIntentSchemeUrl(url));
    return true;
  } catch (failure) {
    getLogger().error(new AppError('Failed to convert intent schema', 'CashierError', failure), {
      url: describeLink(url),
    });
    return false;
  }
}

/** The plain link behind an Android intent: "intent://pay#Intent;scheme=upi;end" stands for "upi://pay". */
export function convertIntentSchemeUrl(url: string): string {
  const [, link] = /intent:\/\/(.+?)#Intent/.exec(url) ?? [];
  const [, scheme] = /;scheme=([^;]+);/.exec(url) ?? [];
  if (!link || !scheme) throw new Error('Invalid URL format');
  return `${scheme}://${link}`;
}
