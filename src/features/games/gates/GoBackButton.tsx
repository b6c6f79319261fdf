import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';

/** The way out that every closed gate offers. */
export const GoBackButton = () => (
  <Button
    color="secondary"
    title={translate('labels.goBack')}
    onPress={() => {
      RootNavigation.goBack();
    }}
  />
);
