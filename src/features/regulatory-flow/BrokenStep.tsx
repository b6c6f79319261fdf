import { StyleSheet, View } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { ContactUs } from '#/features/support/entry';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { reviewSteps } from './flow';

interface Props {
  /** Draws the step anew. */
  retry?: () => void;
  canBeLeft?: boolean;
}

/**
 * In place of a step that cannot be shown. It is due all the same, and without it neither the cashier nor the account
 * opens: so the player reads of it here, and can try again or ask somebody.
 */
export function BrokenStep({ retry, canBeLeft = false }: Props) {
  const { goBack } = useNavigation();
  return (
    <ErrorScreen
      testID="BrokenStep"
      title={translate('errors.pageErrorTitle')}
      description={translate('errors.somethingWentWrongMessage')}
      buttonMessage={translate('generic.tryAgain')}
      buttonAction={async () => {
        await reviewSteps();
        retry?.();
      }}
      bottomContent={
        <View style={styles.ways}>
          <ContactUs color={AppColors.textPrimary} />
          {canBeLeft && <Button type="clear" title={translate('labels.goBack')} onPress={goBack} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ ways: { width: '100%', gap: scale(12), marginTop: scale(16) } });
