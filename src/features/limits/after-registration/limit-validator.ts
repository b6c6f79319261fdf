import { LimitTypes, MAX_LIMIT_VALUE } from '#/constants/limits';
import type { FieldError } from '#/core/forms/validate';
import { selectMinLimitValues } from '#/core/remote-config/selectors';
import { getState } from '#/core/store/store';
import { formatCurrency } from '#/core/translation/currency';
import type { PostRegisterLimitOption } from './post-register-options';

/** What is checked: the amount as typed, with the block that it stands in. */
interface TypedLimit {
  value: string;
  limit: Pick<PostRegisterLimitOption, 'id'>;
  currencySymbol: string;
}

const WHOLE_NUMBER = /^\d+$/;

/** The lowest amounts are the operator's at the moment of the check. */
export function limitValidator({ value, limit, currencySymbol }: TypedLimit): FieldError {
  if (!value) return { translation: 'errors.required' };
  if (!WHOLE_NUMBER.test(value)) return { translation: 'errors.invalidParameters' };

  const { minDepositLimit, minLossLimit } = selectMinLimitValues(getState());
  const minimum = limit.id === LimitTypes.DEPOSIT ? minDepositLimit : minLossLimit;
  const amount = BigInt(value);
  if (amount < minimum) {
    const translationValue = formatCurrency(minimum, currencySymbol);
    return { translation: 'errors.minimumLimit', props: { translationValue } };
  }
  return amount > MAX_LIMIT_VALUE ? { translation: 'errors.invalidParameters' } : null;
}
