import Intercom, { Space, Visibility } from '@intercom/intercom-react-native';
import type { Chat } from './types';

export const chat: Chat = {
  start: Intercom.initialize,
  logIn: Intercom.loginUserWithUserAttributes,
  logInVisitor: Intercom.loginUnidentifiedUser,
  logOut: Intercom.logout,
  setUserToken: Intercom.setUserJwt,
  setAuthTokens: Intercom.setAuthTokens,
  updateUser: Intercom.updateUser,
  setBottomPadding: Intercom.setBottomPadding,
  showInAppMessages: (isShown) =>
    Intercom.setInAppMessageVisibility(isShown ? Visibility.VISIBLE : Visibility.GONE),
  open: Intercom.present,
  openHelpCenter: () => Intercom.presentSpace(Space.helpCenter),
  close: Intercom.hideIntercom,
};
