import { type LimitPeriod, LimitTypes, MAX_LIMIT_VALUE } from '#/constants/limits';
import { mixed } from '#/core/forms/schema';
import { selectMinLimitValues } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { formatCurrency } from '#/core/translation/currency';
import type { PostRegisterLimitOption } from './post-register-options';

/** What is checked: the amount as typed, with the input that it stands in. */
export interface TypedLimit {
  value: string;
  id: LimitPeriod;
  limit: Pick<PostRegisterLimitOption, 'id'>;
  currencySymbol: string;
  limitsValues?: Partial<Record<LimitPeriod, string>>;
}

const WHOLE_NUMBER = /^\d+$/;

/** A form of one field, `limit`. The lowest amounts are the operator's at the moment of the check. */
export const limitValidator = {
  limit: {
    validationSchema: mixed<TypedLimit>().test('limit-value', (typed, { createError }) => {
      const error = findFault(typed);
      return !error || createError({ message: error });
    }),
  },
};

function findFault(typed: TypedLimit | undefined) {
  if (!typed?.value) return { translation: 'errors.required' };
  if (!WHOLE_NUMBER.test(typed.value)) return { translation: 'errors.invalidParameters' };

  const { minDepositLimit, minLossLimit } = selectMinLimitValues(getState());
  const minimum = typed.limit.id === LimitTypes.DEPOSIT ? minDepositLimit : minLossLimit;
  const value = BigInt(typed.value);
  if (value < minimum) {
    const translationValue = formatCurrency(minimum, typed.currencySymbol);
    return { translation: 'errors.minimumLimit', props: { translationValue } };
  }
  return value > MAX_LIMIT_VALUE ? { translation: 'errors.invalidParameters' } : undefined;
}
