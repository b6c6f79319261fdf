/** What the bars show over a light page, and over one with a dark foot. */
export const darkBars = { statusBar: 'dark', navigationBar: 'dark' } as const;
export const darkStatusBar = { statusBar: 'dark', navigationBar: 'light' } as const;
