import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, useKeyboardState } from 'react-native-keyboard-controller';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { FLOATING_CONTAINER_LAYOUT, FloatingContainer } from '#/ui/layout/FloatingContainer';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

interface Props {
  testID: string;
  /** From top to bottom, on a card that stays in sight. */
  buttons: readonly ButtonProps[];
  /** For screens with a field: while the keyboard covers the card, the buttons also follow the content. */
  hasInput?: boolean;
  children: ReactNode;
}

/** One screen of the way to a limit or a pause. */
export function StepScreen({ testID, buttons, hasInput = false, children }: Props) {
  const isKeyboardShown = useKeyboardState(({ isVisible }) => isVisible);
  const [buttonsHeight, setButtonsHeight] = useState(0);
  const drawButtons = () =>
    buttons.map((button, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a step's buttons never change places.
      <Button key={position} {...button} />
    ));
  const spaceBelow = buttons.length ? buttonsHeight + FLOATING_CONTAINER_LAYOUT.VERTICAL_SPACING : scale(24);

  return (
    <ModalLayout testID={testID}>
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        bottomOffset={scale(14)}
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingBottom: spaceBelow }]}
      >
        {children}
        {hasInput && isKeyboardShown && <View style={styles.buttons}>{drawButtons()}</View>}
      </KeyboardAwareScrollView>
      {buttons.length > 0 && (
        <FloatingContainer>
          <View
            style={styles.buttons}
            onLayout={({ nativeEvent }) => setButtonsHeight(nativeEvent.layout.height)}
          >
            {drawButtons()}
          </View>
        </FloatingContainer>
      )}
    </ModalLayout>
  );
}

export function useBackButton(): ButtonProps {
  const { goBack } = useNavigation();
  return { title: translate('labels.goBack'), color: 'secondary', onPress: goBack };
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { gap: scale(18), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingTop: scale(24) },
  buttons: { gap: scale(10) },
});
