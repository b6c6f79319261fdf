/** How the payment ended, as the address says to which the provider sends the player back. */
export function readProviderResult(url: string): { txId: string; status: string } | undefined {
  const query = new URLSearchParams(url.replace(/^[^?]*\??|#.*$/gs, ''));
  const txId = query.get('txId');
  const status = query.get('status');
  return txId && status ? { txId, status } : undefined;
}
