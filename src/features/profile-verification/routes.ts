import type { VerificationChannel } from '#/api/back-office/verification';
import type { InnerRoute } from '#/core/navigation/routes';

export interface ProfileVerificationRoutes {
  ProfileVerificationMethodSelectionModal: undefined;
  ProfileVerificationModal: { method: VerificationChannel };
  ProfileVerificationEditModal: {
    method: VerificationChannel;
    /** The code screen comes next and has the code sent itself. */
    skipCodeRequest?: boolean;
  };
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VerifyProfileModal: InnerRoute<ProfileVerificationRoutes> | undefined;
    }
  }
}
