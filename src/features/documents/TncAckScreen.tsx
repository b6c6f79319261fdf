import { useEffect, useEffectEvent, useState } from 'react';
import type { Terms } from '#/api/platform-layer/terms';
import { useTnc } from '#/api/platform-layer/use-terms';
import { acknowledgeTerms } from '#/api/player/acknowledge-terms';
import { SHOW, SHOW_AND_CONFIRM } from '#/constants/app';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useDuty } from '#/core/navigation/duties';
import { useNavigation } from '#/core/navigation/use-navigation';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { waitShortly } from '#/core/utils/timing';
import { Button } from '#/ui/buttons/Button';
import { RegulatoryStepModal } from '#/ui/modals/RegulatoryStepModal';

const CLOSING_DELAY = 500;

/** New terms, which the player has to see before going on. Only their own press counts as having seen them. */
export function TncAckScreen() {
  const navigation = useNavigation();
  const { currentData: terms, isFetching } = useTnc();
  const [isSending, setIsSending] = useState(false);
  const [isLeft, setIsLeft] = useState(false);
  useDuty(!isLeft);

  const acknowledgeSeen = useEffectEvent(() => {
    if (terms?.action === SHOW) acknowledge(terms);
  });
  useEffect(() => {
    if (!isLeft) return;
    const timer = setTimeout(() => navigation.goBack(), CLOSING_DELAY);
    return () => {
      clearTimeout(timer);
      acknowledgeSeen();
    };
  }, [isLeft]);

  const isToAccept = Boolean(terms?.content) && terms?.action !== SHOW;
  async function leave() {
    setIsSending(true);
    if (terms?.action === SHOW_AND_CONFIRM) await waitShortly(acknowledge(terms));
    setIsLeft(true);
  }

  return (
    <RegulatoryStepModal
      isLoading={isFetching}
      headlineHtml={terms?.content}
      buttonProps={{
        title: translate(isToAccept ? 'generic.accept' : 'labels.close'),
        loading: isSending,
        onPress: leave,
        testID: 'TncAckScreen-button',
      }}
    >
      <Button
        type="clear"
        title={translate('labels.logout')}
        onPress={() => service('user')?.logout({ reason: 'manual' })}
      />
    </RegulatoryStepModal>
  );
}

/** A version whose text did not come was not seen. A refusal does not hold the player up: the next start asks again. */
async function acknowledge({ id, content }: Terms): Promise<void> {
  if (!content) return;
  try {
    await acknowledgeTerms(id);
  } catch (failure) {
    getLogger().error(new AppError('Could not accept TNC', 'AcknowledgeTncError', failure));
  }
}
