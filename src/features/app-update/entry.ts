export { AppVersionLabel } from './AppVersionLabel';
export { checkShouldDisplayUpdatePopup, isNewUpdateAvailable } from './update-prompt';
