import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { useEligibleSplashGames } from '#/api/platform-layer/use-gamification';
import { useGetCashback, useRewards } from '#/api/platform-layer/use-rewards';
import { selectMobileAppConfig } from '#/core/app-slice/selectors';
import { useShortWait } from '#/core/hooks/use-short-wait';
import { isRewardsSectionEmpty } from '#/core/rewards-section';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { BonusCard } from '#/ui/cards/BonusCard';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { ScrollableCardsSection } from '#/ui/sections/ScrollableCardsSection';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { scale } from '#/ui/theme/sizes';
import { CashbackCard } from './CashbackCard';
import { ClaimButton } from './ClaimButton';
import { getRewardItems, getRewardKey, type RewardItem } from './reward-items';
import { SplashGameCard } from './SplashGameCard';

/** Everything that waits for the player to take it. */
export function UserDashboardRewards({ title }: DashboardSectionProps) {
  const cashbacks = useGetCashback();
  const splashGames = useEligibleSplashGames();
  const bonuses = useRewards();
  // These two hold the bonuses back, or dim them, for a few seconds only, and join them when they come.
  const areOthersAwaited = useShortWait(cashbacks.isFetching || splashGames.isFetching);
  const sources = areOthersAwaited ? [cashbacks, splashGames, bonuses] : [bonuses];
  // One that has failed and is asked again must not take the others away: a claim may be under way there.
  const isInitialLoading = sources.some(({ isLoading, error }) => isLoading && !error);
  const items = isInitialLoading
    ? []
    : getRewardItems({
        cashbacks: cashbacks.currentData,
        splashGames: splashGames.currentData,
        bonuses: bonuses.currentData,
      });
  const isEmpty = items.length === 0;
  useEffect(() => {
    isRewardsSectionEmpty.value = isEmpty;
  }, [isEmpty]);

  const width = useSafeAreaFrame().width - 2 * SECTION_INSET;
  const height = useAppSelector(selectMobileAppConfig)?.rewards_section_height;
  const card = { style: { width }, cardHeight: height ? scale(height) : undefined };
  return (
    <View testID="Dashboard-bonus">
      <ScrollableCardsSection
        title={title || translate('navigation.rewards')}
        dataItems={items}
        isInitialLoading={isInitialLoading}
        isFetching={sources.some(({ isFetching }) => isFetching)}
        cardHeight={card.cardHeight}
        getKey={getRewardKey}
        renderItem={(item) => (
          <ContentBoundary name={getRewardKey(item)}>
            <RewardCard item={item} {...card} />
          </ContentBoundary>
        )}
      />
    </View>
  );
}

interface CardProps {
  item: RewardItem;
  style: { width: number };
  cardHeight?: number;
}

function RewardCard({ item, ...card }: CardProps) {
  switch (item.cardType) {
    case 'cashback':
      return <CashbackCard cashback={item} {...card} />;
    case 'splash-game':
      return <SplashGameCard splashGame={item} {...card} />;
    case 'bonus':
      return <BonusCard bonus={item} bottomContent={<ClaimButton bonus={item} />} {...card} />;
  }
}
