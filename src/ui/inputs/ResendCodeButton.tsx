import { useCountdownTimer } from '#/core/hooks/use-countdown-timer';
import { translate } from '#/core/translation/i18n';
import { getDurationsWithTranslation } from '#/core/utils/durations';
import { Button } from '#/ui/buttons/Button';

interface Props {
  /** Until then the last code may still arrive. */
  readyAt: number;
  onPress: () => void;
  loading?: boolean;
}

/** Asks for another code, after a pause that it counts down. */
export function ResendCodeButton({ readyAt, onPress, loading }: Props) {
  const { duration, isExpired } = useCountdownTimer({ end: readyAt, step: 1000 });
  const wait = isExpired ? '' : ` (${getDurationsWithTranslation({ ...duration, isAbbr: true })})`;
  return (
    <Button
      color="secondary"
      title={`${translate('labels.resendCode')}${wait}`}
      loading={loading}
      disabled={!isExpired}
      onPress={onPress}
    />
  );
}
