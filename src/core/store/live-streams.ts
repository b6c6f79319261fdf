import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface LiveStream {
  sessionId: string;
  /** "Stream": tells a stream from a game wherever either may stand. */
  type: string;
  thumbnail: string;
  currentGame: string;
  currentGameTitle: string;
  /** Seconds since the epoch; in the past while the stream is live. */
  startTimestamp: number;
  gameStreamId: string;
}

export interface LiveStreamsState {
  games: LiveStream[] | null;
}

const slice = createSlice({
  name: 'liveStreams',
  initialState: { games: null } as LiveStreamsState,
  reducers: {
    setLiveStreams: (state, { payload }: PayloadAction<LiveStream[]>) => {
      state.games = payload;
    },
  },
});

export const liveStreamsReducer = slice.reducer;
export const { setLiveStreams } = slice.actions;
