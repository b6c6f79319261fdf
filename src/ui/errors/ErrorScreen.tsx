import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { BottomWaves, Lost } from '#/icons/pictures';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ToastHost } from '#/ui/toast/ToastHost';
import { type ErrorTexts, getErrorTexts, type ShownError } from './error-texts';

const BUTTON_COLOR = 'primary';
const WAVES_HEIGHT = scale(105);

interface Props extends ErrorTexts {
  /** When given, the texts are taken from it. */
  error?: ShownError;
  customIconSize?: number;
  buttonAction?: () => void;
  buttonProps?: ButtonProps;
  /** What the screen's own surroundings take of its height. */
  screenOffset?: number;
  testID?: string;
  /** Small print for support. */
  bottomCaption?: string;
  bottomContent?: ReactNode;
  displayDefaultActionButton?: boolean;
}

/** The full page for what failed or is blocked: what happened, and one way on. */
export function ErrorScreen({
  error,
  customIconSize = scale(100),
  buttonAction = goBack,
  buttonProps,
  screenOffset = 0,
  testID,
  bottomCaption,
  bottomContent,
  displayDefaultActionButton = true,
  icon: givenIcon = Lost,
  ...texts
}: Props) {
  const { height } = useSafeAreaFrame();
  const { title, description, icon, buttonMessage } = getErrorTexts({ ...texts, icon: givenIcon }, error);

  return (
    <View style={[styles.page, { height: height - screenOffset }]}>
      <ScrollView
        testID={testID}
        style={styles.scroll}
        contentContainerStyle={[styles.content, bottomCaption ? styles.aboveCaption : undefined]}
      >
        {icon ? <SvgXml xml={icon} width={customIconSize} height={customIconSize} aria-hidden /> : null}
        {title ? (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {description ? <Text style={styles.description}>{description}</Text> : null}
        {displayDefaultActionButton && (
          <Button
            color={BUTTON_COLOR}
            containerStyle={styles.button}
            buttonStyle={styles.buttonCorners}
            {...buttonProps}
            onPress={buttonAction}
            title={buttonMessage || translate('labels.goBack', 'Go back')}
          />
        )}
        {bottomCaption ? <Text style={styles.caption}>{bottomCaption}</Text> : null}
        {bottomContent}
      </ScrollView>
      <View aria-hidden style={styles.waves}>
        <SvgXml xml={BottomWaves} width="100%" height={WAVES_HEIGHT} preserveAspectRatio="none" />
      </View>
      <ToastHost />
    </View>
  );
}

async function goBack() {
  try {
    await service('navigation')?.goBack();
  } catch (failure) {
    getLogger().error(new AppError('ErrorScreen: failed to navigate back', 'ErrorScreen', failure));
  }
}

const styles = StyleSheet.create({
  // As tall as the screen, or less where a frame around it takes some.
  page: { width: '100%', flexShrink: 1, backgroundColor: AppColors.background },
  scroll: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingTop: scale(32),
    paddingBottom: WAVES_HEIGHT,
  },
  aboveCaption: { paddingBottom: WAVES_HEIGHT + scale(24) },
  title: {
    marginTop: scale(24),
    fontSize: scale(24),
    fontWeight: '700',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  description: {
    marginTop: scale(12),
    fontSize: scale(15),
    lineHeight: scale(22),
    fontWeight: '500',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  button: { width: '100%', marginTop: scale(32) },
  buttonCorners: { borderRadius: DEFAULT_BORDER_RADIUS },
  caption: {
    position: 'absolute',
    bottom: scale(100),
    left: DEFAULT_HORIZONTAL_PADDING,
    right: DEFAULT_HORIZONTAL_PADDING,
    fontFamily: 'monospace',
    fontSize: scale(9),
    fontWeight: '700',
    opacity: 0.5,
    textAlign: 'center',
  },
  waves: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'none' },
});
