export const FLEX_POSITIONS_MAP = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;
export type FlexPosition = keyof typeof FLEX_POSITIONS_MAP;
