/** How a payment on a provider's page ended; without a status that is to be found out. */
export interface ExternalProviderResult {
  txId?: string;
  status?: string;
}

/** As the address says to which the provider sends the player back. */
export function readProviderResult(url: string): ExternalProviderResult | undefined {
  const query = new URLSearchParams(url.replace(/^[^?]*\??|#.*$/gs, ''));
  const txId = query.get('txId');
  const status = query.get('status');
  return txId && status ? { txId, status } : undefined;
}
