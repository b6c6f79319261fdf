import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SystemBars } from '#/platform/system-bars';
import { darkBars } from '#/platform/system-bars/styles';
import { useEventManagerOpenCloseModalEvents } from '#/tracking/use-modal-events';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { ToastHost } from '#/ui/toast/ToastHost';
import { ConfirmationModalHost } from './ConfirmationModal';
import { LoadingOverlayHost } from './LoadingOverlay';
import { modalOverlays } from './modal-overlays';
import { SuccessPopupHost } from './SuccessPopup';

interface Props extends ViewProps {
  /** Reports to tracking when the modal opens and closes. */
  trackID?: string;
  trackMeta?: Record<string, unknown>;
}

/** The frame of every modal screen: clear of the system bars, with overlays of its own above the content. */
export function ModalLayout({ children, style, accessible = false, trackID, trackMeta, ...props }: Props) {
  const insets = useSafeAreaInsets();
  const hasHeader = Boolean(use(HeaderHeightContext));
  const top = hasHeader ? 0 : insets.top;
  useEventManagerOpenCloseModalEvents(trackID, trackMeta);

  return (
    <View accessible={accessible} style={styles.screen}>
      <View
        {...props}
        style={[
          styles.content,
          style,
          { paddingTop: top, paddingBottom: insets.bottom, maxHeight: undefined },
        ]}
      >
        <LayoutAnimationConfig skipExiting>{children}</LayoutAnimationConfig>
      </View>
      <ToastHost inset={top + scale(10)} />
      <ConfirmationModalHost />
      <SuccessPopupHost />
      <LoadingOverlayHost />
      {[...modalOverlays].map(([name, Host]) => (
        <Host key={name} />
      ))}
      <SystemBars style={darkBars} hidden={shownNavigationBar} />
    </View>
  );
}
const shownNavigationBar = { navigationBar: false };

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, height: '100%', backgroundColor: AppColors.background },
});
