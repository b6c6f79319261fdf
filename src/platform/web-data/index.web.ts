/**
 * Ends what pages of this origin have kept; a browser lets nobody touch what others have. Their lasting storage stays,
 * because it is the app's own as well.
 */
export async function clearWebData(): Promise<void> {
  sessionStorage.clear();
  // Only where the browser trusts the connection.
  const cookies = (await globalThis.cookieStore?.getAll()) ?? [];
  for (const { name } of cookies) await cookieStore.delete(name ?? '');
}
