import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, LayoutAnimationConfig } from 'react-native-reanimated';
import { useResponsibleGamblingConfig } from '#/api/player/use-responsible-gambling-config';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Loader } from '#/ui/loader/Loader';
import { AppColors, alpha } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { StepScreen } from '../layout/StepScreen';
import { useActiveLimits } from '../model/use-limits';
import { ActiveLimitItem } from './ActiveLimitItem';

/** Older answers are asked for again when the list opens. */
const FRESH_SECONDS = 5;

export function GamblingActiveLimitsScreen() {
  const { navigate } = useNavigation();
  const { activeLimits, isFetching } = useActiveLimits({ refetch: FRESH_SECONDS });
  const { settings = {}, areSettingsEnabled } = useResponsibleGamblingConfig();
  const possibleLimits = Object.values(settings).flatMap(({ periods }) => Object.keys(periods ?? {}));
  const canAdd = areSettingsEnabled && activeLimits.length !== possibleLimits.length;

  return (
    <View style={styles.screen}>
      <StepScreen
        testID="GamblingActiveLimitsScreen-root"
        buttons={
          canAdd
            ? [
                {
                  title: translate('labels.setNewLimit'),
                  onPress: () => navigate('AccountStack', { screen: 'GamblingLimitTypesModal' }),
                },
              ]
            : []
        }
      >
        <Text accessibilityRole="header" style={styles.title}>
          {translate('activeLimitsStep.title')}
        </Text>
        <LayoutAnimationConfig skipEntering skipExiting>
          {activeLimits.map((limit) => (
            <ActiveLimitItem
              key={`${limit.rawType}-${limit.rawPeriod}-${limit.pendingStartsAt ? 'pending' : ''}`}
              limit={limit}
              // Without it there is nothing left to do here.
              navigateBackAfterRemoval={!areSettingsEnabled && activeLimits.length === 1}
            />
          ))}
        </LayoutAnimationConfig>
      </StepScreen>
      {isFetching && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.veil}>
          <Loader />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { fontSize: scale(18), fontWeight: '700', color: AppColors.textPrimary },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: alpha(AppColors.black, 0.075) },
});
