import { useIsFocused } from '@react-navigation/native';
import type { ThrillTechJackpot, ThrillTechPot } from 'connect-fe-thrilltech';
import { useSyncExternalStore } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#/core/store/hooks';
import { getState, type RootState } from '#/core/store/store';
import { selectJackpotId } from '#/core/store/thrill-tech';
import { voidFn } from '#/core/utils/timing';
import { useIsConnected } from './use-thrill-tech';

/** As often as an amount that grows can be read. */
const READING_TIME = 1000;

const NO_POTS: never[] = [];
const selectPotIds = ({ thrillTech }: RootState, jackpotId = '') => thrillTech.jackpots[jackpotId] ?? NO_POTS;

/** What the pots of each jackpot hold now. It is looked up by whoever shows it, and moves nothing by itself. */
const potsNow = new Map<string, ThrillTechPot[]>();

export const keepAmounts = ({ id, pots }: ThrillTechJackpot) => potsNow.set(id, pots);

/** Whether the store names the jackpot's pots already. */
export const arePotsKnown = ({ id, pots }: ThrillTechJackpot): boolean =>
  shallowEqual(
    getState().thrillTech.jackpots[id],
    pots.map((pot) => pot.id),
  );

/** The pots in their order. */
export const usePotIds = () =>
  useAppSelector((state) => selectPotIds(state, selectJackpotId(state)), shallowEqual);

/** A pot's present worth in the player's money. */
export function usePotAmount(potId: string | undefined) {
  const jackpotId = useAppSelector(selectJackpotId) ?? '';
  const isSeen = useIsFocused();
  // After an outage the amounts of now are shown with the connection.
  useIsConnected();
  return useSyncExternalStore(
    isSeen ? askInTime : askNever,
    () => potsNow.get(jackpotId)?.find(({ id }) => id === potId)?.userConvertedData,
  );
}

function askInTime(ask: () => void): () => void {
  const timer = setInterval(ask, READING_TIME);
  return () => clearInterval(timer);
}

const askNever = () => voidFn;
