import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '#/core/navigation/use-navigation';
import { createOverlay, useOverlayHost } from '#/core/overlays/overlay-host';
import { withAnimation } from '#/ui/animations/with-animation';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';

interface Handle {
  show(): void;
  hide(): void;
}

const overlay = createOverlay<Handle>((covered) => {
  for (const host of covered) host.hide();
});

/** Dims the screen while something without a screen of its own is prepared. Shows are not counted. */
export const LoadingOverlay = {
  show: () => overlay.current()?.show(),
  hide: () => overlay.current()?.hide(),
  during<Result>(work: Promise<Result>): Promise<Result> {
    LoadingOverlay.show();
    return work.finally(LoadingOverlay.hide);
  },
};

export function LoadingOverlayHost() {
  const navigation = useNavigation();
  const [isVisible, setIsVisible] = useState(false);
  useOverlayHost(overlay, { show: () => setIsVisible(true), hide: () => setIsVisible(false) });

  return withAnimation(
    isVisible && (
      <View
        style={styles.dimmer}
        // A touch gives up waiting and leaves the screen.
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => {
          if (navigation.canGoBack()) navigation.goBack();
        }}
      >
        <Loader />
      </View>
    ),
    { style: styles.layer },
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 900 },
  dimmer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.overlay,
  },
});
