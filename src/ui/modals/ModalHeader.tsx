import { HeaderBackground } from '@react-navigation/elements';
import { useNavigationState } from '@react-navigation/native';
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const MODAL_HEADER_HEIGHT = scale(55);
export const NAVIGATION_ICON_COLOR = AppColors.textPrimary;

interface Props {
  title?: string;
  onBack?: () => void;
  onClose?: () => void;
  hasBackButton?: boolean;
  hasCloseButton?: boolean;
  /** Given by a native stack; its screen's own header controls replace these. */
  nativeStackHeaderProps?: NativeStackHeaderProps;
}

/** The title bar of a modal screen: back on the left when there is a screen below in its stack, else a cross. */
export function ModalHeader({
  title,
  onBack,
  onClose,
  hasBackButton = true,
  hasCloseButton = false,
  nativeStackHeaderProps,
}: Props) {
  const navigation = useNavigation();
  const isFirst = useNavigationState(({ routes }) => routes.length === 1);
  const { headerLeft, headerRight } = nativeStackHeaderProps?.options ?? {};
  const canGoBack = navigation.canGoBack();
  const controlProps = { canGoBack, disabled: !canGoBack };

  const leave = async (action?: () => void) => {
    await dismissKeyboard();
    if (action) action();
    else if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <View style={[styles.bar, styles.line]}>
      <Text accessibilityRole="header" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
      {hasBackButton && !isFirst && (
        <View style={[styles.side, styles.left]}>
          {headerLeft ? (
            headerLeft(controlProps)
          ) : (
            <Touchable
              accessibilityLabel={translate('labels.goBack', 'Go back')}
              onPress={() => leave(onBack)}
              style={[styles.control, styles.back]}
            >
              <BrandIcon name="Chevron-Left" size={scale(29)} color={NAVIGATION_ICON_COLOR} />
            </Touchable>
          )}
        </View>
      )}
      {(hasCloseButton || (hasBackButton && isFirst)) && (
        <View style={[styles.side, styles.right]}>
          {headerRight ? (
            headerRight(controlProps)
          ) : (
            <Touchable
              accessibilityLabel={translate('labels.close', 'Close')}
              onPress={() => leave(onClose)}
              style={[styles.control, styles.close]}
            >
              <BrandIcon name="Cross" size={scale(25)} color={NAVIGATION_ICON_COLOR} />
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

/** @public */
export const StackModalHeader = (props: NativeStackHeaderProps) => (
  <ModalHeader title={props.options.title} nativeStackHeaderProps={props} />
);

/** @public */
export const ModalHeaderBackground = () => <HeaderBackground style={[styles.background, styles.line]} />;

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    height: MODAL_HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.background,
  },
  line: { borderBottomWidth: DEFAULT_BORDER_WIDTH, borderBottomColor: AppColors.borderSecondary },
  title: {
    width: '77%',
    fontSize: scale(17),
    fontWeight: '600',
    textAlign: 'center',
    color: AppColors.textPrimary,
  },
  side: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 0 },
  right: { right: 0 },
  control: { flex: 1, justifyContent: 'center' },
  back: { paddingHorizontal: scale(9) },
  close: { paddingHorizontal: scale(15) },
  background: { flex: 1, backgroundColor: AppColors.background },
});
