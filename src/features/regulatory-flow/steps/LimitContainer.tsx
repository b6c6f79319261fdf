import { StyleSheet, View } from 'react-native';
import type { LimitPeriod } from '#/constants/limits';
import { errorText } from '#/core/forms/error-text';
import type { FieldError } from '#/core/forms/validate';
import { translate } from '#/core/translation/i18n';
import { LimitSkeleton, type PostRegisterLimitOption } from '#/features/limits/entry';
import { BrandIcon } from '#/icons/BrandIcon';
import { formStyles } from '#/ui/forms/form-styles';
import { ControlledTooltip } from '#/ui/inputs/ControlledTooltip';
import { FormInput } from '#/ui/inputs/FormInput';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  limit: PostRegisterLimitOption;
  values: Partial<Record<LimitPeriod, string>>;
  errors: Partial<Record<LimitPeriod, FieldError>>;
  isLoading: boolean;
  onChange: (period: LimitPeriod, value: string) => void;
}

/** Digits; a trailing dot goes unnoticed. */
const TYPED_AMOUNT = /^(\d*)\.?$/;

/** One kind of limit, with an amount for each period. */
export function LimitContainer({ limit, values, errors, isLoading, onChange }: Props) {
  const title = translate(limit.limitTitle);
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <ControlledTooltip
          accessibilityLabel={title}
          popover={
            <Text numberOfLines={5} adjustsFontSizeToFit style={formStyles.smallText}>
              {translate(limit.limitDescription)}
            </Text>
          }
        >
          <BrandIcon name="Info" size={scale(22)} color={AppColors.primary} />
        </ControlledTooltip>
      </View>
      {isLoading ? (
        <LimitSkeleton />
      ) : (
        Object.values(limit.limits).map(({ id, period }) => (
          <FormInput
            key={id}
            testID={`SetLimits-${limit.id}-${id}`}
            label={translate(period)}
            keyboardType="number-pad"
            value={values[id] ?? ''}
            error={Boolean(errors[id])}
            helperText={errorText(errors[id])}
            onChangeText={(text) => {
              const [, digits] = TYPED_AMOUNT.exec(text.trim()) ?? [];
              if (digits !== undefined) onChange(id, digits);
            }}
            containerStyle={formStyles.field}
          />
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: scale(12) },
  header: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  title: { flexShrink: 1, fontSize: scale(16), fontWeight: '700', color: AppColors.textPrimary },
});
