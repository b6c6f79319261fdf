export * from 'fe-constants/legislations';

export const KAHNAWAKE = 'kahnawake';

/** Where the account tells of the help line for players. */
export const RG_INFO_BOX_ENABLED_LEGISLATIONS = ['ontario'] as const;
