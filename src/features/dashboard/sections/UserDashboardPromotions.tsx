import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { DashboardSectionProps } from '#/api/platform-layer/dashboard';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { PromotionCard } from '#/features/promotions/entry';
import { DashboardComponentTitle } from '#/ui/sections/DashboardComponentTitle';
import { ScrollableCardsSection } from '#/ui/sections/ScrollableCardsSection';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { idsOf } from './ids-of';

const MAX_ITEMS = 3;

/** The promotions that the operator puts before this player. */
export function UserDashboardPromotions({ title, meta, childrenContent }: DashboardSectionProps) {
  const { navigate } = useNavigation();
  const width = useSafeAreaFrame().width - 2 * SECTION_INSET;
  const ids = idsOf(childrenContent);
  const { data: promotions = [], isFetching } = usePromotions({ ids });
  const inOrder =
    meta?.sorting === 'dashboard'
      ? [...promotions].sort((one, other) => ids.indexOf(one.id) - ids.indexOf(other.id))
      : promotions;
  return (
    <ScrollableCardsSection
      title={
        <DashboardComponentTitle
          title={title || translate('navigation.promotions')}
          onSeeAllPress={() => navigate('PromotionsStack')}
        />
      }
      dataItems={inOrder.slice(0, MAX_ITEMS)}
      isInitialLoading={isFetching}
      isFetching={isFetching}
      renderItem={(promotion) => <PromotionCard promotion={promotion} style={{ width }} />}
    />
  );
}
