import type { MultiFactorAuthType } from '#/constants/app';
import type { InnerRoute } from '#/core/navigation/routes';

export interface ForgottenPasswordRoutes {
  ForgotPasswordStep1: { email?: string } | undefined;
  ForgotPasswordStep2: { step1Data: { email: string | null } };
}

/** The login that waits for the second factor. */
interface PendingLogin {
  accessToken: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LoginModal: undefined;
      BottomSheetLoginModal: undefined;
      ForgottenPasswordModal: InnerRoute<ForgottenPasswordRoutes> | undefined;
      VerifyOtpCodeOnLoginModal: PendingLogin;
      VerifyAppCodeOnLoginModal: PendingLogin;
    }
    interface AccountRoutes {
      MFAMainModal: undefined;
      OtpAuthFormModal: undefined;
      VerifyOtpCodeModal: { type?: MultiFactorAuthType } | undefined;
      OtpAuthErrorModal: undefined;
      VerifyAppCodeModal: undefined;
    }
  }
}
