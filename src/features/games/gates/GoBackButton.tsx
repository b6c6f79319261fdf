import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';

/** The way out that every closed gate offers. */
export function GoBackButton() {
  const { goBack } = useNavigation();
  return <Button color="secondary" title={translate('labels.goBack')} onPress={goBack} />;
}
