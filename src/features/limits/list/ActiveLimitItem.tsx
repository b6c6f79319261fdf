import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { LimitActionTypes, LimitTypes } from '#/constants/limits';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import type { ActiveLimit } from '../model/active-limits';
import { generateLimitDetails, useLimitAmountText } from '../model/limit-texts';
import { useLimitRemoveHandler } from '../model/removal';
import { ActiveLimitItemLayout, PendingMessage } from './ActiveLimitItemLayout';

const entering = FadeInDown.delay(100).springify().damping(20).stiffness(90);
const exiting = FadeOutUp.duration(200);
const layout = LinearTransition.springify().damping(10);

interface Props {
  limit: ActiveLimit;
  navigateBackAfterRemoval: boolean;
}

/** A limit as it holds, and what is about to become of it. */
export function ActiveLimitItem({ limit, navigateBackAfterRemoval }: Props) {
  const { rawType, rawPeriod, pendingStartsAt, pendingAmount } = limit;
  const isPending = Boolean(pendingStartsAt) && pendingAmount !== undefined;
  const suffix = !isPending ? '' : pendingAmount ? '-pending-increase' : '-pending-removal';
  return (
    <Animated.View
      testID={`ActiveLimitItem-${rawType}-${rawPeriod}${suffix}`}
      entering={entering}
      exiting={exiting}
      layout={layout}
    >
      {!isPending && <RegularLimitItem limit={limit} navigateBackAfterRemoval={navigateBackAfterRemoval} />}
      {isPending &&
        (pendingAmount ? (
          <PendingIncreaseLimitItem limit={limit} />
        ) : (
          <PendingRemovalLimitItem limit={limit} />
        ))}
    </Animated.View>
  );
}

function useCurrentDetails({ rawType, rawPeriod, amount, amountLeft = 0 }: ActiveLimit) {
  const textOf = useLimitAmountText(rawType);
  return generateLimitDetails({
    type: rawType,
    amount: textOf(amount),
    amountLeft: textOf(amountLeft ?? amount),
    period: rawPeriod,
  });
}

function RegularLimitItem({ limit, navigateBackAfterRemoval }: Props) {
  const { rawType: type, rawPeriod: period, isOverridden } = limit;
  const { navigate } = useNavigation();
  const removal = useLimitRemoveHandler(type, period, navigateBackAfterRemoval);
  const openChange = () =>
    navigate('AccountStack', { screen: 'GamblingUpdateExistingLimitModal', params: { type, period } });
  return (
    <ActiveLimitItemLayout
      details={useCurrentDetails(limit)}
      borderColor={AppColors.lightGray}
      isOverridden={isOverridden}
      removal={removal}
      onChange={isOverridden ? () => confirmPointlessChange(openChange) : openChange}
    />
  );
}

/** A limit of zero stops all deposits, whatever the others say. */
function confirmPointlessChange(openChange: () => void): void {
  ConfirmationModal.show({
    name: 'zero-deposit-limit',
    title: translate('limits.zeroDepositLimitModalTitle'),
    description: translate('limits.zeroDepositLimitModalBody'),
    buttons: [
      {
        title: translate('labels.continue'),
        onPress: async () => {
          await ConfirmationModal.hide();
          openChange();
        },
      },
      { title: translate('labels.cancel') },
    ],
  });
}

function PendingIncreaseLimitItem({ limit }: { limit: ActiveLimit }) {
  const { rawType: type, rawPeriod: period, pendingAmount, pendingStartsAt, isOverridden } = limit;
  const textOf = useLimitAmountText(type);
  const removal = useLimitRemoveHandler(type, period, false);
  return (
    <>
      <ActiveLimitItemLayout
        details={useCurrentDetails(limit)}
        borderColor={AppColors.borderSecondary}
        isOverridden={isOverridden}
      />
      <View style={styles.arrow}>
        <BrandIcon name="Arrow-Down" size={scale(24)} color={AppColors.borderSecondary} />
      </View>
      <ActiveLimitItemLayout
        details={generateLimitDetails({ type, amount: textOf(pendingAmount ?? 0), period })}
        borderColor={AppColors.yellow}
        isOverridden={isOverridden}
        message={
          pendingStartsAt && (
            <PendingMessage startsAt={pendingStartsAt} type={type} action={LimitActionTypes.UPDATE} />
          )
        }
        removal={type === LimitTypes.DEPOSIT ? undefined : removal}
      />
    </>
  );
}

function PendingRemovalLimitItem({ limit }: { limit: ActiveLimit }) {
  const { rawType, pendingStartsAt, isOverridden } = limit;
  return (
    <ActiveLimitItemLayout
      details={useCurrentDetails(limit)}
      borderColor={AppColors.yellow}
      isOverridden={isOverridden}
      message={
        pendingStartsAt && (
          <PendingMessage startsAt={pendingStartsAt} type={rawType} action={LimitActionTypes.REMOVE} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ arrow: { alignItems: 'center', marginVertical: scale(6) } });
