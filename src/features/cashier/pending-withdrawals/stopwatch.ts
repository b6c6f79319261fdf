/** A running stopwatch with its speed lines. */
export const Stopwatch = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 66 72" fill="none" stroke="#2F2F2F" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">
<path d="M20 23.5A24 24 0 1 1 22 57.5"/><path d="M31 4h14M38 4v12M58 14l4 4M38 28v13l8 5"/><path d="M12 44h11M3 52h15M10 60h9"/>
</svg>`;
