import type { InnerRoute } from '#/core/navigation/routes';

/**
 * Places that the app and the operator's links already name and whose screens are yet to come: until then they open a
 * page that says so. Whoever builds a screen moves its line into the `routes.ts` of the feature.
 */
interface ProfileVerificationRoutes {
  ProfileVerificationModal: undefined;
  ProfileVerificationEditModal: { method: string };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VerifyProfileModal: InnerRoute<ProfileVerificationRoutes> | undefined;
      CustomFlowModal: undefined;
      ConfirmDetailsModal: undefined;
      HallOfFameModal: undefined;
    }
    interface AccountRoutes {
      KYCVerificationModal: undefined;
      KYCUploadingModal: { method: string };
    }
  }
}
