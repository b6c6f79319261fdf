/** The first screen holds the start's prompts back while it has nothing to show yet. */
const holders = new Set<object>();
let waiting: (() => void)[] = [];

/** Returns the release, which every way out of the screen has to call. */
export function holdStartPrompts(): () => void {
  const holder = {};
  holders.add(holder);
  return () => {
    holders.delete(holder);
    if (holders.size) return;
    for (const goOn of waiting) goOn();
    waiting = [];
  };
}

export async function startPromptsAllowed(): Promise<void> {
  if (holders.size) await new Promise<void>((resolve) => waiting.push(resolve));
}
