import { StyleSheet, View } from 'react-native';
import { useGoBackAndNavigate, useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Warning } from '#/icons/pictures';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { scale } from '#/ui/theme/sizes';

/** A limit of the player's own has ended the play; the way on leads to it. */
export function GameplayLimitReachedScreen() {
  const { goBack } = useNavigation();
  const goBackAndNavigate = useGoBackAndNavigate();
  return (
    <ErrorScreen
      icon={Warning}
      title={translate('limits.gameplayLimitReachedTitle')}
      description={translate('limits.gameplayLimitReachedMessage')}
      displayDefaultActionButton={false}
      bottomContent={
        <View style={styles.buttons}>
          <Button
            title={translate('limits.checkYourLimits')}
            onPress={() =>
              goBackAndNavigate({
                screen: 'AccountStack',
                params: { screen: 'GamblingLimitsInitialModal' },
              })
            }
          />
          <Button color="secondary" title={translate('labels.close')} onPress={goBack} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ buttons: { width: '100%', gap: scale(10), marginTop: scale(24) } });
