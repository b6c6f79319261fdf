import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { pickDate } from '#/platform/date-picker';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { type DateRange, moveEnd, type RangeEnd } from './date-range';
import { useDayFormat } from './use-day-format';

interface Props {
  value: DateRange;
  onChange: (range: DateRange) => void;
  /** The earliest first day. */
  limitFromDate?: Date;
  /** The most whole days between the first and the last. */
  limitRange?: number;
}

/** The first and the last day of what is shown. */
export function DateRangePicker({ value, onChange, limitFromDate, limitRange }: Props) {
  const format = useDayFormat();
  const isOpen = useRef(false);

  const choose = (end: RangeEnd) => async () => {
    if (isOpen.current) return;
    isOpen.current = true;
    const day = await pickDate({
      title: translate('calendar.selectDate', 'Select Date'),
      value: value[end],
      ...(end === 'from'
        ? { earliest: limitFromDate, latest: value.to }
        : { earliest: value.from, latest: new Date() }),
      confirmLabel: translate('calendar.okLabel', 'OK'),
      cancelLabel: translate('calendar.cancelLabel', 'Cancel'),
      color: AppColors.primary,
    }).finally(() => {
      isOpen.current = false;
    });
    if (day) onChange(moveEnd(value, end, day, limitRange));
  };

  return (
    <View style={styles.row}>
      <DateRangePickerField
        label={translate('calendar.from')}
        value={format(value.from)}
        onPress={choose('from')}
      />
      <View style={styles.divider} />
      <DateRangePickerField
        label={translate('calendar.to')}
        value={format(value.to)}
        onPress={choose('to')}
      />
    </View>
  );
}

interface FieldProps {
  label: string;
  value: string;
  onPress: () => void;
}

const DateRangePickerField = ({ label, value, onPress }: FieldProps) => (
  <Touchable accessibilityLabel={`${label}, ${value}`} onPress={onPress} style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
      {value}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: AppColors.lightGray },
  divider: { width: 1, marginVertical: scale(8), backgroundColor: AppColors.border },
  field: {
    flex: 1,
    minHeight: Math.max(44, scale(52)),
    justifyContent: 'center',
    paddingHorizontal: scale(14),
  },
  label: { fontSize: scale(11), color: AppColors.darkGray },
  value: { fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
});
