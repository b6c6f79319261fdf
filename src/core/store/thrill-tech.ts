import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  ThrillTechJackpot,
  ThrillTechOptInState,
  ThrillTechWin,
  ThrillTechWinner,
} from 'connect-fe-thrilltech';
import type { RootState } from './store';

/** Records by jackpot instance id. */
type ByInstance<Value> = Record<string, Value>;

export interface ThrillTechState {
  /** The names of its pots in their order. What they hold changes all the time and stays out of the store. */
  jackpots: ByInstance<string[]>;
  optIns: ByInstance<ThrillTechOptInState>;
  lastWinners: ByInstance<ThrillTechWinner[]>;
  wsState: { connected: boolean; lastAttempt: number | null; error: unknown } | null;
  uiVisible: boolean;
  gameUiVisible: boolean;
  lastWin: ThrillTechWin | null;
}

const initialState: ThrillTechState = {
  jackpots: {},
  optIns: {},
  lastWinners: {},
  wsState: null,
  uiVisible: false,
  gameUiVisible: false,
  lastWin: null,
};

const namePots = ({ pots }: ThrillTechJackpot) => pots.map(({ id }) => id);

const slice = createSlice({
  name: 'thrillTech',
  initialState,
  reducers: {
    setJackpotUpdate: (state, { payload }: PayloadAction<ThrillTechJackpot>) => {
      state.jackpots[payload.id] = namePots(payload);
    },
    setJackpotsCollection: (state, { payload }: PayloadAction<ByInstance<ThrillTechJackpot>>) => {
      state.jackpots = Object.fromEntries(
        Object.values(payload).map((jackpot) => [jackpot.id, namePots(jackpot)]),
      );
    },
    setOptInState: (state, { payload }: PayloadAction<ThrillTechState['optIns']>) => {
      Object.assign(state.optIns, payload);
    },
    setLastWinners: (state, { payload }: PayloadAction<ThrillTechState['lastWinners']>) => {
      state.lastWinners = payload;
    },
    setWsState: (state, { payload }: PayloadAction<ThrillTechState['wsState']>) => {
      state.wsState = payload;
    },
    setUiVisible: (state, { payload }: PayloadAction<boolean>) => {
      state.uiVisible = payload;
    },
    setGameUiVisible: (state, { payload }: PayloadAction<boolean>) => {
      state.gameUiVisible = payload;
    },
    setLastWin: (state, { payload }: PayloadAction<ThrillTechWin>) => {
      state.lastWin = payload;
    },
    resetThrillTech: () => initialState,
  },
});

export const thrillTechReducer = slice.reducer;
export const {
  setJackpotUpdate,
  setJackpotsCollection,
  setOptInState,
  setLastWinners,
  setWsState,
  setUiVisible,
  setGameUiVisible,
  setLastWin,
  resetThrillTech,
} = slice.actions;

export const selectThrillTechState = (state: RootState) => state.thrillTech;

/** The first jackpot stored is the one the app shows. */
export const selectJackpotId = createSelector(
  (state: RootState) => state.thrillTech.jackpots,
  (jackpots): string | undefined => Object.keys(jackpots)[0],
);

export const selectIsOptedIn = createSelector(
  selectJackpotId,
  (state: RootState) => state.thrillTech.optIns,
  (jackpotId, optIns) => (jackpotId !== undefined && optIns[jackpotId]?.optedIn) || false,
);

export const selectIsUIVisible = (state: RootState) => state.thrillTech.uiVisible;
