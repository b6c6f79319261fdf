export { AppVersionChecker } from './AppVersionChecker';
export { AppVersionLabel } from './AppVersionLabel';
export { UpdateNow } from './UpdateNow';
export { checkShouldDisplayUpdatePopup } from './update-prompt';
