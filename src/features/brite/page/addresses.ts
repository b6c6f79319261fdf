import { getBriteRedirectUri, getBriteUri } from '#/api/back-office/brite-payload';
import { withoutQuery } from '#/platform/web-view/page-address';

/** An address that only mentions the page, as banks do to find the way back, does not lie there. */
const liesUnder = (address: string, page: string) => `${withoutQuery(address)}/`.startsWith(`${page}/`);

const hostNameOf = (address: string) => /^https?:\/\/(?:[^/?#]*@)?([^/?#:]+)/i.exec(address)?.[1] ?? '';

/** The bank sends the player back here. */
export const isReturnToBrite = (address: string) => liesUnder(address, getBriteRedirectUri());

/** Pages of the transaction itself: the operator's, and the payment provider's by the name in their host. */
export const isBritePage = (address: string, siteName: string | undefined) =>
  liesUnder(address, getBriteUri()) || Boolean(siteName && hostNameOf(address).includes(siteName));
