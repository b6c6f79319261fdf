import type { Bonus } from '#/api/platform-layer/bonus';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { useBonusClaim } from './use-bonus-claim';

/** Stays closed after a failed claim, until the player comes back to it or refreshes. */
export function ClaimButton({ bonus }: { bonus: Bonus }) {
  const { onClaimBonusPress, isLoading, isError } = useBonusClaim(bonus);
  return (
    <Button
      testID="ClaimNowButton"
      size="sm"
      title={translate('labels.claimNow')}
      loading={isLoading}
      disabled={isError}
      onPress={onClaimBonusPress}
    />
  );
}
