import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { getLogger } from '#/core/logger/logger';
import { createOverlay, useOverlayHost } from '#/core/overlays/overlay-host';
import { sleep } from '#/core/utils/timing';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export interface ConfirmationModalOptions {
  /** Names the dialog in the log. */
  name?: string;
  title?: string;
  description?: string;
  headerContent?: ReactNode;
  /** Each closes the dialog; one with only a title does nothing else. */
  buttons: ButtonProps[];
  buttonsDirection?: 'column' | 'row';
  /** Whether the back button closes the dialog without an answer, as a button with only a title does. */
  canBeDismissed?: boolean;
  /** Runs when the dialog goes, whether by an answer or because something else took its place. */
  onClosed?: () => void;
}

interface Handle {
  show(options: ConfirmationModalOptions): void;
  hide(): void;
  isVisible: boolean;
  name: string;
}

const DISPLAY_DELAY = 100;
const RELEASE_DELAY = 150;

const overlay = createOverlay<Handle>((covered) => {
  const last = covered.at(-1);
  if (!last?.isVisible) return;
  getLogger().warn(
    `ConfirmationModal: a navigation modal is being displayed on top of the confirmation modal "${last.name}", which will be hidden`,
  );
  last.hide();
});

/** The app's dialog, raised from anywhere. */
export const ConfirmationModal = {
  show: (options: ConfirmationModalOptions) => overlay.current()?.show(options),
  /** Resolves when the dialog has faded out, so that the next surface can open. A name spares every other dialog. */
  hide(name?: string) {
    const dialog = overlay.current();
    if (name === undefined || dialog?.name === name) dialog?.hide();
    return sleep(DISPLAY_DELAY);
  },
};

interface Dialog {
  options: ConfirmationModalOptions;
  isVisible: boolean;
  /** True for the first press only, however many come before the dialog has faded out. */
  isAnswer: () => boolean;
}

function firstOnly() {
  let isFirst = true;
  return () => {
    const was = isFirst;
    isFirst = false;
    return was;
  };
}

export function ConfirmationModalHost() {
  // The options outlive the dialog's closing: it still shows them while it fades out.
  const [dialog, setDialog] = useState<Dialog>();
  const pending = useRef<{ timer: ReturnType<typeof setTimeout>; options: ConfirmationModalOptions }>(
    undefined,
  );
  /** Whoever waits for the end of a dialog that never appears hears of it, too. */
  const dropPending = () => {
    const dropped = pending.current;
    pending.current = undefined;
    clearTimeout(dropped?.timer);
    dropped?.options.onClosed?.();
  };

  useOverlayHost(overlay, {
    show(options) {
      dropPending();
      const appear = () => {
        pending.current = undefined;
        setDialog({ options, isVisible: true, isAnswer: firstOnly() });
      };
      pending.current = { options, timer: setTimeout(appear, DISPLAY_DELAY) };
    },
    hide() {
      dropPending();
      setDialog((shown) => shown && { ...shown, isVisible: false });
    },
    isVisible: dialog?.isVisible ?? false,
    name: dialog?.options.name ?? '',
  });
  const dropOnLeaving = useEffectEvent(dropPending);
  useEffect(() => () => dropOnLeaving(), []);

  const shown = dialog?.isVisible ? dialog.options : undefined;
  useEffect(() => () => shown?.onClosed?.(), [shown]);

  if (!dialog) return null;
  /** A button's own action may have raised the next dialog by then; that one stays. */
  const release = () =>
    setTimeout(
      () => setDialog((shown) => (shown === dialog ? { ...shown, isVisible: false } : shown)),
      RELEASE_DELAY,
    );
  const { options, ...state } = dialog;
  return <ConfirmationModalDisplay {...options} {...state} hideModal={release} />;
}

interface DisplayProps extends ConfirmationModalOptions, Omit<Dialog, 'options'> {
  hideModal: () => void;
}

function ConfirmationModalDisplay({
  isVisible,
  isAnswer,
  title,
  description,
  headerContent,
  buttons,
  buttonsDirection = 'column',
  canBeDismissed,
  hideModal,
}: DisplayProps) {
  const isRow = buttonsDirection === 'row';
  return (
    <Modal
      transparent
      visible={isVisible}
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={(canBeDismissed ?? buttons.some(({ onPress }) => !onPress)) ? hideModal : undefined}
    >
      <View style={styles.dimmer}>
        <View accessibilityViewIsModal style={styles.card}>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.header}>
            {headerContent}
            {title ? (
              <Text accessibilityRole="header" style={[styles.text, styles.title]}>
                {title}
              </Text>
            ) : null}
            {description ? <Text style={[styles.text, styles.description]}>{description}</Text> : null}
          </ScrollView>
          <View style={[styles.buttons, isRow && styles.row]}>
            {buttons.map((button, position) => (
              <Button
                // biome-ignore lint/suspicious/noArrayIndexKey: a dialog's buttons never change places.
                key={position}
                type="clear"
                titleStyle={styles.buttonTitle}
                titleProps={twoLines}
                containerStyle={[
                  styles.buttonContainer,
                  isRow && styles.buttonInRow,
                  isRow && position === 0 && styles.firstInRow,
                ]}
                buttonStyle={styles.button}
                disabledStyle={styles.disabledButton}
                onPressOut={hideModal}
                {...button}
                // A screen reader presses without a release.
                onPress={(event) => {
                  if (isAnswer()) button.onPress?.(event);
                  hideModal();
                }}
              />
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const twoLines = { numberOfLines: 2 };

const styles = StyleSheet.create({
  dimmer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: scale(45),
    backgroundColor: AppColors.overlay,
  },
  card: {
    width: '100%',
    maxWidth: scale(360),
    maxHeight: '100%',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.background,
    shadowColor: alpha(AppColors.white, 0.6),
    shadowOpacity: 0.1,
    shadowRadius: scale(12),
    elevation: 10,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  header: {
    alignItems: 'center',
    gap: scale(12),
    paddingHorizontal: scale(20),
    paddingVertical: scale(24),
  },
  text: { fontSize: scale(14), lineHeight: scale(20), textAlign: 'center', color: AppColors.textPrimary },
  title: { fontWeight: '700' },
  description: { fontWeight: '500' },
  buttons: {
    overflow: 'hidden',
    borderBottomLeftRadius: DEFAULT_BORDER_RADIUS,
    borderBottomRightRadius: DEFAULT_BORDER_RADIUS,
  },
  row: { flexDirection: 'row' },
  buttonContainer: { borderTopWidth: DEFAULT_BORDER_WIDTH, borderColor: AppColors.border },
  buttonInRow: { flex: 1 },
  firstInRow: { borderRightWidth: DEFAULT_BORDER_WIDTH },
  button: {
    minHeight: Math.max(44, scale(43)),
    paddingVertical: scale(8),
    borderRadius: 0,
    backgroundColor: 'transparent',
  },
  disabledButton: { backgroundColor: AppColors.background },
  buttonTitle: { fontSize: scale(14), lineHeight: scale(24) },
});
