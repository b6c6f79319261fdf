/** For reports that may fail without anybody having to know. */
export async function quietly(report: () => unknown): Promise<void> {
  try {
    await report();
  } catch {}
}
