import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import type { TagsStyles } from '#/ui/html/html-styles';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ImgIx } from '#/ui/images/ImgIx';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { ModalLayout } from './ModalLayout';

interface Props {
  /** A picture of the image host. */
  iconSrc?: string;
  headlineHtml?: string;
  headlineBaseStyles?: TextStyle;
  headlineTagsStyles?: TagsStyles;
  /** The one button, which stays at the bottom. */
  buttonProps?: ButtonProps;
  isLoading?: boolean;
  children?: ReactNode;
}

/** A step that the player is stopped at: what it is about, what to do, and the way on. */
export const RegulatoryStepModal = ({
  iconSrc,
  headlineHtml,
  headlineBaseStyles,
  headlineTagsStyles,
  buttonProps,
  isLoading = false,
  children,
}: Props) => (
  <ModalLayout>
    {isLoading ? (
      <Loader />
    ) : (
      <>
        <KeyboardAwareScrollView
          bottomOffset={scale(10)}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        >
          {iconSrc && (
            <View style={styles.band}>
              <ImgIx src={iconSrc} height={ICON_SIZE} width={ICON_SIZE} resizeMode="contain" />
            </View>
          )}
          <View style={styles.content}>
            {headlineHtml && (
              <RenderHTML
                html={headlineHtml}
                baseStyle={headlineBaseStyles}
                tagsStyles={headlineTagsStyles}
              />
            )}
            {children}
          </View>
        </KeyboardAwareScrollView>
        {buttonProps && (
          <View style={styles.footer}>
            <Button {...buttonProps} />
          </View>
        )}
      </>
    )}
  </ModalLayout>
);

const ICON_SIZE = scale(80);

const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingVertical: scale(20), backgroundColor: AppColors.primary },
  content: { paddingVertical: scale(22), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  footer: {
    paddingVertical: scale(12),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    borderTopWidth: 1,
    borderTopColor: AppColors.dividerDark,
  },
});
