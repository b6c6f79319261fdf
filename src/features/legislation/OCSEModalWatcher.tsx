import { useEffect } from 'react';
import { LEGISLATIONS } from '#/constants/legislations';
import { withFeatureFlagCheck } from '#/core/app-slice/feature-flags';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { showOCSEModalSignal } from '#/features/auth/entry';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { LegislationSelector } from './LegislationSelector';

const ONTARIO = [LEGISLATIONS.ONTARIO];

/** Tells whoever is on the national self-exclusion register why they cannot come in. */
export const OCSEModalWatcher = withFeatureFlagCheck(
  () => (
    <LegislationSelector legislationsList={ONTARIO}>
      <OCSEModalController />
    </LegislationSelector>
  ),
  'show_ocse_message',
);

function OCSEModalController() {
  useEffect(
    () =>
      showOCSEModalSignal.subscribe((isWanted) => {
        if (!isWanted) return;
        showOCSEModalSignal.value = false;
        showNotice();
      }),
    [],
  );
  return null;
}

async function showNotice(): Promise<void> {
  if (!(await RootNavigation.popToTop())) return;
  ConfirmationModal.show({
    name: 'OCSEModal',
    headerContent: <OCSEModal />,
    buttons: [{ title: translate('labels.close') }],
  });
}

const centred = { textAlign: 'center' } as const;

const OCSEModal = () => <RenderHTML html={translate('errors.accountLockedDueToCSE')} baseStyle={centred} />;
