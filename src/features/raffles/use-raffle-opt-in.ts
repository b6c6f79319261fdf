import { rememberLogin } from '#/api/pipeline/login';
import { useLocale } from '#/api/platform-layer/argument';
import { gamificationApi, useRaffleOptInMutation } from '#/api/platform-layer/gamification';
import type { Raffle } from '#/api/platform-layer/gamification-records';
import { useOptIn } from '#/api/platform-layer/use-opt-in';
import { addUserTags } from '#/api/player/add-user-tags';
import { USER_TAGS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useAppDispatch } from '#/core/store/hooks';

const NOT_SENT = { error: { status: 400 } };

/** Takes the player into a raffle, and into the list of those who get its messages. */
export function useRaffleOptIn({ id: raffleId }: Raffle) {
  const locale = useLocale();
  const dispatch = useAppDispatch();
  const [sendOptIn] = useRaffleOptInMutation();

  return useOptIn(async (isInDoubt) => {
    if (!locale.license) return NOT_SENT;
    const isSameLogin = rememberLogin();
    // A tag that is there already, from a try that failed later, is no reason to keep the player out.
    const isTagged = await addUserTags([`${USER_TAGS.RAFFLES_COMMS}-${raffleId}`]);
    if (!isTagged || !isSameLogin()) return NOT_SENT;

    const { error } = await sendOptIn({ ...locale, raffleId, isInDoubt });
    if (error) {
      getLogger().error(new AppError('RaffleOptInMutation error', 'RaffleOptInError', error));
    } else if (isSameLogin()) {
      // Until the new list is there the card must not offer to join once more.
      dispatch(
        gamificationApi.util.updateQueryData('getEligibleRaffles', locale, (raffles) => {
          const raffle = raffles.find(({ id }) => id === raffleId);
          if (raffle) raffle.hasOptedIn = true;
        }),
      );
    }
    return { error };
  });
}
