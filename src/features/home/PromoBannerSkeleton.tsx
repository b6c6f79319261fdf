import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { holdStartPrompts } from '#/core/navigation/start-prompts';
import { checkIsBriteAuthFlow } from '#/core/remote-config/brite-auth-flow';
import { selectStaticAuthFlow } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { type SkeletonBlock, SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';

const bone = ([width, height]: readonly [number, number]): SkeletonBlock => ({
  width: scale(width),
  height: scale(height),
  alignSelf: 'center',
  marginTop: scale(10),
  borderRadius: DEFAULT_BORDER_RADIUS,
});

const LOGO_PLACEHOLDER = ([[260, 50]] as const).map(bone);
const SLIDE_LAYOUT = (
  [
    [230, 23],
    [260, 36],
    [230, 23],
    [160, 65],
    [120, 12],
  ] as const
).map(bone);
const BRITE_LAYOUT = (
  [
    [280, 23],
    [140, 20],
    [180, 26],
    [280, 12],
    [280, 100],
    [280, 44],
    [180, 14],
    [140, 14],
  ] as const
).map(bone);

const colors = {
  backgroundColor: alpha(AppColors.white, 0.3),
  highlightColor: AppColors.white,
  opacity: 0.5,
};

/** Stands in for the welcome page, and keeps the start's prompts from covering a page that is not there yet. */
export function PromoBannerSkeleton() {
  const { top } = useSafeAreaInsets();
  const [isBriteAuthFlow] = useState(
    () => checkIsBriteAuthFlow(selectStaticAuthFlow(getState())).isBriteAuthFlow,
  );
  useEffect(holdStartPrompts, []);
  return (
    <View testID="PromoBannerSkeleton" style={[styles.page, { paddingTop: top }]}>
      <SkeletonPlaceholder {...colors} layout={LOGO_PLACEHOLDER} />
      <View style={[styles.rest, isBriteAuthFlow && styles.centred]}>
        <SkeletonPlaceholder {...colors} layout={isBriteAuthFlow ? BRITE_LAYOUT : SLIDE_LAYOUT} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: scale(26) },
  rest: { flex: 1, justifyContent: 'flex-end' },
  centred: { justifyContent: 'center' },
});
