import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOutUp } from 'react-native-reanimated';
import { useAppSelector } from '#/core/store/hooks';
import { getState } from '#/core/store/store';
import { translate } from '#/core/translation/i18n';
import { NoticeButton } from '#/ui/buttons/NoticeButton';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { canBeRemoved } from '../model/active-limits';
import { removeLimits, selectIsRemovingLimits } from '../model/removal';
import { useActiveLimits } from '../model/use-limits';
import { LimitItem } from './LimitItem';

/** The player's limits on the dashboard, to be removed one by one or all at once. */
export function LimitsNotification() {
  const { activeLimits, isFetching } = useActiveLimits();
  const isRemoving = useAppSelector(selectIsRemovingLimits);
  const removable = activeLimits.filter(canBeRemoved);
  const removeAll = async () => {
    // A second press may come before the button has changed.
    if (selectIsRemovingLimits(getState())) return;
    await removeLimits(removable);
  };
  return (
    <View style={styles.list}>
      {activeLimits.map((limit, index) => (
        <Fragment key={`${limit.rawType}-${limit.rawPeriod}`}>
          {index > 0 && <NoticeDivider />}
          <LimitItem limit={limit} isFetching={isFetching} />
        </Fragment>
      ))}
      {removable.length > 1 && (
        <Animated.View exiting={FadeOutUp} style={styles.list}>
          <NoticeDivider />
          <NoticeButton
            title={translate('labels.removeAllLimits')}
            disabled={isRemoving || isFetching}
            onPress={removeAll}
          />
        </Animated.View>
      )}
    </View>
  );
}

const NoticeDivider = () => <Divider width={1} color={AppColors.divider} />;

const styles = StyleSheet.create({ list: { gap: scale(10) } });
