import type { ActiveBonus } from '#/api/back-office/bonuses';
import { useActiveBonuses } from '#/api/player/use-cashier';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { Touchable } from '#/ui/buttons/Touchable';
import { type PlaceInDay, RecordsList } from '#/ui/lists/RecordsList';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { scale } from '#/ui/theme/sizes';
import { BonusesFooter } from './BonusesFooter';
import { BonusRow } from './BonusRow';
import { describeActiveBonus } from './describe-bonus';
import { FreeSpinsGame } from './FreeSpinsGame';
import { NoBonusFound } from './NoBonusFound';
import { useForfeitBonus } from './use-forfeit-bonus';

/** The bonuses that run, each with the way to give it up. */
export function ActiveBonusesTab() {
  const { currentData, isFetching, isError, refetch } = useActiveBonuses({ refetch: true });
  const { forfeit, isRunning, isForfeited } = useForfeitBonus();
  return (
    <RecordsList
      testID="ActiveBonusesTab-list"
      items={currentData ?? []}
      keyOf={({ ecrBonusId }) => ecrBonusId}
      dayOf={({ offeredDate }) => new Date(Number(offeredDate))}
      renderItem={(bonus, _, place) => (
        <ActiveBonusesListItem
          item={bonus}
          place={place}
          isLoading={isRunning(bonus.ecrBonusId)}
          isDisabled={isRunning(bonus.ecrBonusId) || (isForfeited(bonus.ecrBonusId) && isFetching)}
          onForfeit={() => forfeit(bonus.ecrBonusId)}
        />
      )}
      isLoading={isFetching}
      hasFailed={isError}
      onRefresh={refetch}
      empty={<NoBonusFound type="active" />}
      footer={<BonusesFooter />}
    />
  );
}

interface ItemProps {
  item: ActiveBonus;
  place: PlaceInDay;
  isLoading: boolean;
  isDisabled: boolean;
  onForfeit: () => void;
}

function ActiveBonusesListItem({ item, place, isLoading, isDisabled, onForfeit }: ItemProps) {
  const symbol = useUserCurrencySymbol();
  const confirm = () =>
    ConfirmationModal.show({
      name: 'BonusForfeitConfirmation',
      description: translate('bonus.forfeitBonusQuestion'),
      buttons: [
        { title: translate('bonus.forfeitBonus'), onPress: onForfeit },
        { title: translate('labels.cancel') },
      ],
    });
  return (
    <BonusRow
      {...describeActiveBonus(item, symbol)}
      {...place}
      isFaded={isDisabled}
      control={
        isLoading ? (
          <ActivityIndicator size={scale(19)} />
        ) : (
          <Touchable
            accessibilityLabel={translate('bonus.forfeitBonus')}
            disabled={isDisabled}
            hitSlop={scale(16)}
            onPress={confirm}
          >
            <BrandIcon name="Garbage" size={scale(19)} />
          </Touchable>
        )
      }
    >
      {item.isFreeSpinBonus && <FreeSpinsGame mobileGameId={item.freeSpinGameIds?.[0] ?? ''} />}
    </BonusRow>
  );
}
