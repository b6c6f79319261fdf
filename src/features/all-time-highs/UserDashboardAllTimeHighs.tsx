import { StyleSheet } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { useGetAllTimeHighsQuery } from '#/api/platform-layer/gamification';
import { useRefetchOnFocus } from '#/core/hooks/use-refetch-on-focus';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { selectAllTimeHighsConfig } from '#/core/remote-config/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { CoveringImage } from '#/ui/cards/CardThumbnail';
import { ScrollableCardsSection } from '#/ui/sections/ScrollableCardsSection';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { SkeletonPlaceholder } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { AllTimeHighsCard } from './AllTimeHighsCard';
import { ALL_TIME_HIGHS_CARD_SETTINGS } from './card-settings';
import { toRowItems } from './row-items';

const { CARD_HEIGHT } = ALL_TIME_HIGHS_CARD_SETTINGS;

/** The player's best wins; whoever has none yet is invited to make one. */
export function UserDashboardAllTimeHighs({ title, meta }: DashboardSectionProps) {
  const { currentData: highs, isLoading, isFetching, isUninitialized, refetch } = useGetAllTimeHighsQuery();
  useRefetchOnFocus(refetch, { throttleMs: 5000, skip: isUninitialized || isFetching });
  const maxItems = useAppSelector(selectAllTimeHighsConfig)?.maxItems;
  const width = useSafeAreaFrame().width - 2 * SECTION_INSET;
  // Only an answer can say that there are none.
  const invitation = highs?.length === 0 ? meta?.noResults : meta?.partialResults;
  return (
    <ScrollableCardsSection
      title={title || translate('allTimeHighs.title')}
      dataItems={toRowItems(highs, maxItems)}
      isInitialLoading={isLoading}
      isFetching={isFetching}
      skeleton={<SkeletonPlaceholder layout={[styles.outline]} />}
      cardHeight={CARD_HEIGHT}
      hasBullets={false}
      renderItem={({ high }, index) =>
        high ? (
          <AllTimeHighsCard allTimeHigh={high} width={width} index={index} />
        ) : (
          <AllTimeHighsPlaceholderCard meta={invitation} width={width} />
        )
      }
    />
  );
}

interface InvitationProps {
  meta?: { icon?: { src?: string }; description?: string };
  width: number;
}

const AllTimeHighsPlaceholderCard = ({ meta, width }: InvitationProps) => (
  <Touchable
    testID="AllTimeHighs-invitation"
    accessibilityLabel={meta?.description || translate('navigation.casino')}
    onPress={() => RootNavigation.navigate('TabStack', { screen: 'CasinoTab' })}
    style={[styles.invitation, { width }]}
  >
    <CoveringImage src={meta?.icon?.src} />
    <Text style={styles.text}>{meta?.description}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  outline: {
    height: CARD_HEIGHT,
    marginHorizontal: SECTION_INSET,
    borderRadius: DEFAULT_BORDER_RADIUS,
    width: 'auto',
  },
  invitation: {
    justifyContent: 'center',
    height: CARD_HEIGHT,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.gameTileBackground,
  },
  text: {
    width: '60%',
    marginHorizontal: scale(15),
    fontSize: scale(15),
    lineHeight: scale(20),
    fontWeight: '700',
  },
});
