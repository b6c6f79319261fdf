import { useRef, useState } from 'react';
import { rememberLogin } from '#/api/pipeline/login';
import { useLocale } from '#/api/platform-layer/argument';
import { gamificationApi, useRaffleOptInMutation } from '#/api/platform-layer/gamification';
import type { Raffle } from '#/api/platform-layer/gamification-records';
import { isOutcomeUnknown } from '#/api/platform-layer/withdrawals';
import { AddUserTagsResultEnum, useAddUserTag } from '#/api/player/use-add-user-tag';
import { USER_TAGS } from '#/constants/bonuses';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import type { ApiErrorResult } from '#/core/requests/caches';
import { useAppDispatch } from '#/core/store/hooks';

/** Nothing for a press that came while another was under way, or whose player has left. */
type Outcome = 'joined' | 'failed' | 'unknown' | undefined;

/** Takes the player into a raffle, and into the list of those who get its messages. */
export function useRaffleOptIn({ id: raffleId }: Raffle) {
  const locale = useLocale();
  const dispatch = useAppDispatch();
  const [addUserTag] = useAddUserTag();
  const [sendOptIn] = useRaffleOptInMutation();
  const [isLoading, setIsLoading] = useState(false);
  const isJoining = useRef(false);
  const isInDoubt = useRef(false);

  async function send(): Promise<Outcome> {
    if (!locale.license) return 'failed';
    const isSameLogin = rememberLogin();
    const tagged = await addUserTag(`${USER_TAGS.RAFFLES_COMMS}-${raffleId}`);
    if (!isSameLogin()) return undefined;
    // The tag of a try that failed later is no reason to keep the player out.
    if (tagged === AddUserTagsResultEnum.Failure) return 'failed';

    const { error } = await sendOptIn({ ...locale, raffleId, isInDoubt: isInDoubt.current });
    if (!isSameLogin()) return undefined;
    isInDoubt.current = Boolean(error) && isOutcomeUnknown(error as ApiErrorResult);
    if (error) {
      getLogger().error(new AppError('RaffleOptInMutation error', 'RaffleOptInError', error));
      return isInDoubt.current ? 'unknown' : 'failed';
    }
    // Until the new list is there the card must not offer to join once more.
    dispatch(
      gamificationApi.util.updateQueryData('getEligibleRaffles', locale, (raffles) => {
        const raffle = raffles.find(({ id }) => id === raffleId);
        if (raffle) raffle.hasOptedIn = true;
      }),
    );
    return 'joined';
  }

  async function join(): Promise<Outcome> {
    // Two quick presses come before the button is drawn as busy.
    if (isJoining.current) return undefined;
    isJoining.current = true;
    setIsLoading(true);
    const outcome = await send();
    isJoining.current = false;
    setIsLoading(false);
    return outcome;
  }
  return [join, { isLoading }] as const;
}
