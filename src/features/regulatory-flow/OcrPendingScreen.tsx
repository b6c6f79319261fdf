import { translate } from '#/core/translation/i18n';
import { Lock } from '#/icons/pictures';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { resumeSteps } from './flow';
import { LogoutButton } from './LogoutButton';

/** Stands in place of the tabs until the player's documents are checked. */
export const OcrPendingScreen = () => (
  <ErrorScreen
    testID="OcrPendingScreen"
    title={translate('labels.verificationInfoHeading')}
    description={translate('labels.verificationInfoMessage')}
    icon={Lock}
    buttonMessage={translate('labels.verificationButtonMessage')}
    buttonAction={resumeSteps}
    bottomContent={<LogoutButton />}
  />
);
