import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#/core/store/hooks';
import type { RootState } from '#/core/store/store';
import { selectJackpotId } from '#/core/store/thrill-tech';

const NO_POTS: never[] = [];
const selectPots = ({ thrillTech }: RootState, jackpotId: string | undefined) =>
  thrillTech.jackpots[jackpotId ?? '']?.pots ?? NO_POTS;

/** The pots in their order; stays the same while only amounts change. */
export const usePotIds = () =>
  useAppSelector((state) => selectPots(state, selectJackpotId(state)).map(({ id }) => id), shallowEqual);

/** A pot's present worth in the player's money. */
export const usePotAmount = (potId: string | undefined) =>
  useAppSelector(
    (state) => selectPots(state, selectJackpotId(state)).find(({ id }) => id === potId)?.userConvertedData,
    shallowEqual,
  );
