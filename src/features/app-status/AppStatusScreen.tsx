import { ScrollView, StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { HorizontalLogo } from '#/icons/HorizontalLogo';
import { IconDivider } from '#/icons/IconDivider';
import { StarBlack } from '#/icons/pictures';
import { restartApp } from '#/platform/restart';
import { SystemBars } from '#/platform/system-bars';
import { darkBars } from '#/platform/system-bars/styles';
import { Button } from '#/ui/buttons/Button';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

const LOGO_VARIANT = 'dark';
const LOGO_SIZE = scale(30);
const ICON = StarBlack;
const ICON_SIZE = scale(32);
const ICON_COUNT = 3;

interface Props {
  title?: string;
  /** HTML. */
  description?: string;
  buttonTitle?: string;
  /** Starts the app again without it. */
  onPress?: () => void;
  showBtn?: boolean;
}

/** Takes the place of the whole app while it must not be used. */
export const AppStatusScreen = ({
  title,
  description,
  buttonTitle,
  onPress = restartApp,
  showBtn = true,
}: Props) => (
  <ScrollView testID="AppStatusScreen" style={styles.page} contentContainerStyle={styles.centred}>
    <IconDivider icon={ICON} size={ICON_SIZE} count={ICON_COUNT} />
    <View style={styles.logo}>
      <HorizontalLogo variant={LOGO_VARIANT} size={LOGO_SIZE} />
    </View>
    <View style={styles.content}>
      {title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {description ? (
        <View style={styles.description}>
          <RenderHTML html={description} baseStyle={styles.text} />
        </View>
      ) : null}
      {showBtn && (
        <Button
          // The texts may not be loaded yet.
          title={buttonTitle || translate('errors.reloadApp', 'Reload Application')}
          titleProps={twoLines}
          onPress={onPress}
          containerStyle={styles.button}
        />
      )}
    </View>
    <SystemBars style={darkBars} />
  </ScrollView>
);

/** An operator's label may be long. */
const twoLines = { numberOfLines: 2 };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.primary },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: scale(30) },
  logo: { width: '100%', marginTop: scale(10) },
  content: { alignSelf: 'stretch', marginTop: scale(50), paddingHorizontal: scale(30) },
  title: {
    marginBottom: scale(40),
    fontSize: scale(22),
    fontWeight: '700',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  description: { marginBottom: scale(50) },
  text: { fontSize: scale(14), textAlign: 'center', color: AppColors.textPrimary },
  button: { alignSelf: 'center', maxWidth: '100%', marginTop: scale(30) },
});
