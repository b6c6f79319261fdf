import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { CheckmarkSecondary, Warning } from '#/icons/pictures';
import { withEnteringAnimation } from '#/ui/animations/with-animation';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const ICON_SIZE = scale(75);

/** What has become of the details; after a failure the form still has them. */
export function DetailsSubmittedView({
  isSuccess,
  onTryAgain,
}: {
  isSuccess: boolean;
  onTryAgain: () => void;
}) {
  const navigation = useNavigation();
  return (
    <FormScreen testID="DetailsSubmittedView-root">
      {withEnteringAnimation(
        <View style={styles.content}>
          <SvgXml
            xml={isSuccess ? CheckmarkSecondary : Warning}
            width={ICON_SIZE}
            height={ICON_SIZE}
            aria-hidden
          />
          <Text accessibilityRole="header" style={styles.title}>
            {translate(isSuccess ? 'generic.thankYou' : 'user.updateFailed')}
          </Text>
          <Text style={styles.text}>
            {translate(isSuccess ? 'user.detailsUpdated' : 'user.updateFailedDescription')}
          </Text>
        </View>,
      )}
      <Button
        color="accent"
        size="lg"
        bold
        title={translate(isSuccess ? 'labels.close' : 'generic.tryAgain')}
        onPress={isSuccess ? () => navigation.goBack() : onTryAgain}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: scale(12), paddingVertical: scale(24) },
  title: { fontSize: scale(20), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  text: { fontSize: scale(15), lineHeight: scale(22), textAlign: 'center', color: AppColors.textPrimary },
});
