import { BONUS_QUIALIFICATION } from '#/constants/bonuses';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { useThisQuestion } from '#/core/requests/use-this-question';
import { olderThan, useIsConfigReady, useLocale } from './argument';
import { useGetCashbackQuery, useGetInstantBonusesQuery, useGetRewardsQuery } from './rewards';

export function useRewards() {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  return useThisQuestion(useGetRewardsQuery(locale, { ...olderThan(15), skip: !locale.license || !isReady }));
}

export function useDepositBonuses() {
  const rewards = useRewards();
  const data = rewards.data?.filter(
    ({ bonusQualification }) => bonusQualification === BONUS_QUIALIFICATION.DEPOSIT,
  );
  return { ...rewards, data };
}

export function useWelcomeOfferBonus() {
  const rewards = useRewards();
  const data = rewards.data?.find(({ snippet }) => snippet.isWelcomeOffer) ?? rewards.data?.[0];
  return { ...rewards, data };
}

/** @public */
export function useInstantBonuses(page = 1, limit = 100) {
  const locale = useLocale();
  const isReady = useIsConfigReady();
  return useThisQuestion(
    useGetInstantBonusesQuery(
      { ...locale, page, limit },
      { ...olderThan(15), skip: !locale.license || !isReady },
    ),
  );
}

export function useGetCashback() {
  const locale = useLocale();
  const flags = useFeatureFlags();
  return useThisQuestion(useGetCashbackQuery(locale, { skip: !locale.license || !flags?.active_cashback }));
}
