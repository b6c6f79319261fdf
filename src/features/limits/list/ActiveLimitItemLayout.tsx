import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LimitActionType, LimitType } from '#/constants/limits';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { type Detail, DetailCard } from '#/ui/layout/DetailRows';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import type { useLimitRemoveHandler } from '../model/removal';
import { usePendingLimitDuration } from '../model/use-pending-limit-duration';

interface Props {
  details: readonly Detail[];
  borderColor: string;
  /** Drawn faintly: another limit makes this one pointless. */
  isOverridden?: boolean;
  message?: ReactNode;
  removal?: Pick<ReturnType<typeof useLimitRemoveHandler>, 'removeLimit' | 'isLoading'>;
  onChange?: () => void;
}

/** The frame of a limit, with what can be done about it. */
export const ActiveLimitItemLayout = ({
  details,
  borderColor,
  isOverridden,
  message,
  removal,
  onChange,
}: Props) => (
  <View style={[styles.card, { borderColor }]}>
    <DetailCard details={details} style={[styles.details, isOverridden && styles.overridden]} />
    {message && <View style={isOverridden && styles.overridden}>{message}</View>}
    {removal && (
      <Button
        size="sm"
        title={translate('labels.removeLimit')}
        loading={removal.isLoading}
        onPress={() => {
          removal.removeLimit();
        }}
      />
    )}
    {onChange && (
      <Button size="sm" color="secondary" title={translate('labels.changeLimit')} onPress={onChange} />
    )}
  </View>
);

interface PendingMessageProps {
  startsAt: Date;
  type: LimitType;
  action: LimitActionType;
}

export const PendingMessage = ({ startsAt, type, action }: PendingMessageProps) => (
  <Text numberOfLines={2} style={styles.message}>
    {usePendingLimitDuration(startsAt, type, action)}
  </Text>
);

const styles = StyleSheet.create({
  card: {
    gap: scale(7),
    padding: scale(16),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.lightGray,
  },
  details: { padding: 0, marginBottom: scale(7) },
  overridden: { opacity: 0.6 },
  message: {
    overflow: 'hidden',
    paddingVertical: scale(8),
    paddingHorizontal: scale(12),
    borderRadius: DEFAULT_BORDER_RADIUS,
    fontSize: scale(13),
    fontWeight: '600',
    color: AppColors.textPrimary,
    backgroundColor: AppColors.yellow,
  },
});
