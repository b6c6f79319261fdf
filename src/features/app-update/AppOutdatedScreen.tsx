import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { translate } from '#/core/translation/i18n';
import { BrandLogo } from '#/icons/BrandLogo';
import { Rocket } from '#/icons/pictures';
import { SystemBars } from '#/platform/system-bars';
import { darkBars } from '#/platform/system-bars/styles';
import { Button } from '#/ui/buttons/Button';
import { ImgIx } from '#/ui/images/ImgIx';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { SafeAreaView } from '#/ui/layout/SafeAreaView';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { useAppUpdateAction } from './use-app-update-action';

const ICON_SIZE = scale(65);
const NO_PICTURE = {};

/** The one way on leads to the new version. */
export function AppOutdatedScreen() {
  const update = useAppUpdateAction();
  const { width, height } = useWindowDimensions();
  // The answer holds this player's welcome offer only.
  const image = usePromotions().data?.find(({ isWelcomeOffer }) => isWelcomeOffer)?.image;

  return (
    <View testID="AppOutdatedScreen" style={styles.page}>
      <LinearGradient style={StyleSheet.absoluteFill} />
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.picture]}>
        <ImgIx
          src={image?.mobile || image?.desktop}
          width={width}
          height={height}
          thumbnailCoeff={0.08}
          resizeMode="cover"
          errorSource={NO_PICTURE}
        />
      </View>
      <BrandLogo />
      <View style={styles.content}>
        <SafeAreaView style={styles.fill}>
          <View style={styles.middle}>
            <View style={styles.message}>
              <SvgXml xml={Rocket} width={ICON_SIZE} height={ICON_SIZE} aria-hidden />
              <Text accessibilityRole="header" style={styles.text}>
                {translate('generic.newVersion')}
              </Text>
            </View>
          </View>
          <Button
            size="lg"
            title={translate('labels.update')}
            onPress={update}
            containerStyle={styles.buttonPlace}
            buttonStyle={styles.button}
            titleStyle={styles.buttonTitle}
          />
        </SafeAreaView>
      </View>
      <SystemBars style={darkBars} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  fill: { flex: 1 },
  // Whatever the offer shows, the logo and the text in front of it stay readable.
  picture: { opacity: 0.3 },
  content: { position: 'absolute', top: scale(125), bottom: scale(80), left: 0, right: 0 },
  middle: { flex: 1, justifyContent: 'center', marginHorizontal: scale(30) },
  message: {
    alignItems: 'center',
    padding: scale(20),
    borderRadius: scale(11),
    backgroundColor: AppColors.background,
  },
  text: {
    marginTop: scale(18),
    fontSize: scale(18),
    lineHeight: scale(25),
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  buttonPlace: { marginHorizontal: scale(30) },
  button: { borderRadius: scale(11), backgroundColor: AppColors.black },
  buttonTitle: { color: AppColors.primary },
});
