export { BriteBox } from './welcome/BriteBox';
export { BritePreRegisterScreen } from './welcome/BritePreAuthScreen';
export { getHeadings } from './welcome/headings';
