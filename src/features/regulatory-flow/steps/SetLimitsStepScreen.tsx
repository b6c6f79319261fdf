import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { type LimitPeriod, LimitTypes } from '#/constants/limits';
import { useUserCurrencySymbol } from '#/core/hooks/use-currency';
import { translate } from '#/core/translation/i18n';
import {
  limitValidator,
  POST_REGISTER_LIMIT_OPTIONS,
  type PostRegisterLimitOption,
  setLimits,
  useRgLimitValues,
  useUserLimitValues,
} from '#/features/limits/entry';
import { Button } from '#/ui/buttons/Button';
import { formStyles } from '#/ui/forms/form-styles';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { LimitContainer } from './LimitContainer';
import type { StepProps } from './step-props';

const { deposit, loss } = POST_REGISTER_LIMIT_OPTIONS;

/** Offers the first limits. The player may put them off; what they set holds even if the other kind is refused. */
export function SetLimitsStepScreen({ isBusy, pass }: StepProps) {
  const deposits = useCheckedLimits(deposit, useRgLimitValues());
  const losses = useCheckedLimits(loss, useUserLimitValues(LimitTypes.LOSS));
  const save = () => setLimits({ deposit: deposits.values, loss: losses.values });
  return (
    <ModalLayout testID="SetLimitsStepScreen-root">
      <KeyboardAwareScrollView
        bottomOffset={scale(10)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Text style={formStyles.text}>{translate('responsibleGaming.postRegLimitsHeadline')}</Text>
        <LimitContainer {...deposits} />
        <LimitContainer {...losses} />
        <View style={styles.buttons}>
          <Button
            type="clear"
            title={translate('labels.skip')}
            disabled={isBusy}
            containerStyle={styles.button}
            onPress={() => pass(async () => true)}
          />
          <Button
            title={translate('responsibleGaming.setLimits')}
            disabled={!deposits.isValid || !losses.isValid}
            loading={isBusy}
            containerStyle={styles.button}
            onPress={() => pass(save)}
          />
        </View>
      </KeyboardAwareScrollView>
    </ModalLayout>
  );
}

const PERIODS = ['daily', 'weekly', 'monthly'] as const;

/** One kind of limit as the player has typed it, with what is wrong about it. */
function useCheckedLimits(
  limit: PostRegisterLimitOption,
  { limitValues: values, setLimitValues, isLoading }: ReturnType<typeof useRgLimitValues>,
) {
  const currencySymbol = useUserCurrencySymbol();
  const check = (value: string) => limitValidator({ value, limit, currencySymbol });
  const errors = {
    daily: check(values.daily),
    weekly: check(values.weekly),
    monthly: check(values.monthly),
  };
  return {
    limit,
    values,
    errors,
    isLoading,
    isValid: !isLoading && PERIODS.every((period) => !errors[period]),
    onChange: (period: LimitPeriod, value: string) =>
      setLimitValues((others) => ({ ...others, [period]: value })),
  };
}

const styles = StyleSheet.create({
  content: { gap: scale(24), paddingVertical: scale(20), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  buttons: { flexDirection: 'row', gap: scale(12) },
  button: { flex: 1 },
});
