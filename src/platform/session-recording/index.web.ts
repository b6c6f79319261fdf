import { record } from '#/platform/record';
import type { SessionRecording } from './types';

const call = async (name: string, payload?: unknown) => record('clarity', name, payload);

export const sessionRecording: SessionRecording = {
  start: (projectId) => record('clarity', 'initialize', { projectId, logLevel: 'Warning' }),
  setUserId: (id) => call('setCustomUserId', id),
  setTag: (name, value) => call('setCustomTag', { name, value }),
  setScreenName: (name) => call('setCurrentScreenName', name),
  pause: () => call('pause'),
  resume: () => call('resume'),
  getSessionUrl: async () => undefined,
};
