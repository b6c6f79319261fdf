import { useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import type { Promotion } from '#/api/platform-layer/promotion-choice';
import { usePromotions } from '#/api/platform-layer/use-promotions';
import { translate } from '#/core/translation/i18n';
import { withAnimation, withEnteringAnimation } from '#/ui/animations/with-animation';
import { Button } from '#/ui/buttons/Button';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { NoPromotions } from './NoPromotions';
import { PromotionCard } from './PromotionCard';
import { PromotionsSkeleton } from './PromotionsSkeleton';

const PROMOTIONS_TO_SHOW = 6;

/** Everything that the player can take part in. */
export function PromotionsScreen() {
  const { data: promotions = [], isFetching, isUninitialized, refetch } = usePromotions({ isFresh: true });
  const [shownCount, setShownCount] = useState(PROMOTIONS_TO_SHOW);
  const isLoading = isFetching || isUninitialized;

  return (
    <ModalLayout testID="PromotionsScreen-root">
      <FlatList
        data={isLoading ? [] : promotions.slice(0, shownCount)}
        renderItem={renderPromotion}
        keyExtractor={getKey}
        ItemSeparatorComponent={PromotionsScreenItemSeparator}
        ListEmptyComponent={
          isLoading ? withAnimation(<PromotionsSkeleton />, { key: 'skeleton' }) : <NoPromotions />
        }
        ListFooterComponent={
          shownCount < promotions.length ? (
            <LoadMore onPress={() => setShownCount(shownCount + PROMOTIONS_TO_SHOW)} />
          ) : null
        }
        refreshControl={
          <RefreshControl
            refreshing={false}
            colors={[AppColors.primary]}
            onRefresh={() => {
              // A query that has not started cannot start anew.
              if (!isUninitialized) refetch();
            }}
          />
        }
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !promotions.length && styles.full]}
        initialNumToRender={4}
        maxToRenderPerBatch={8}
        windowSize={7}
        updateCellsBatchingPeriod={50}
        removeClippedSubviews={false}
      />
    </ModalLayout>
  );
}

const renderPromotion = ({ item }: { item: Promotion }) =>
  withEnteringAnimation(<PromotionCard promotion={item} />, { style: styles.item });

const getKey = ({ slug, bonusId, publishPath }: Promotion, index: number) =>
  String(slug ?? bonusId ?? publishPath ?? index);

const PromotionsScreenItemSeparator = () => <View style={styles.separator} />;

const LoadMore = ({ onPress }: { onPress: () => void }) => (
  <Button
    type="clear"
    size="sm"
    title={translate('generic.loadMore')}
    onPress={onPress}
    containerStyle={styles.more}
    buttonStyle={styles.moreButton}
    titleStyle={styles.moreTitle}
  />
);

const styles = StyleSheet.create({
  content: { padding: scale(16) },
  full: { flexGrow: 1 },
  item: { flex: 0 },
  separator: { height: scale(16) },
  more: { alignItems: 'center', marginTop: scale(16) },
  moreButton: { borderRadius: scale(8), backgroundColor: AppColors.backgroundSecondary },
  moreTitle: { color: AppColors.white },
});
