import type { ErrorTexts } from './error-texts';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ErrorModal: ErrorTexts;
    }
  }
}
