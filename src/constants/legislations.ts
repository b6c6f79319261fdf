export * from 'fe-constants/legislations';

export const KAHNAWAKE = 'kahnawake';
