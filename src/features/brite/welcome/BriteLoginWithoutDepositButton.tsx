import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { useOpenBank } from '../payment/use-open-bank';

/** For a player who only wants to log in: the bank says who they are, and nothing is paid. */
export function BriteLoginWithoutDepositButton() {
  const { openBank, isLoading } = useOpenBank();
  return (
    <Button
      color="primary"
      title={translate('brite.buttonContinuePlaying')}
      loading={isLoading}
      onPress={() => openBank()}
    />
  );
}
