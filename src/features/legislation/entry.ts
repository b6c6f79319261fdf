export { LegislationLogo, LegislationLogoVariant } from './LegislationLogo';
export { LegislationSelector } from './LegislationSelector';
export { OCSEModalWatcher } from './OCSEModalWatcher';
