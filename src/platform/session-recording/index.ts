import * as Clarity from '@microsoft/react-native-clarity';
import type { SessionRecording } from './types';

export const sessionRecording: SessionRecording = {
  start: (projectId) => Clarity.initialize(projectId, { logLevel: Clarity.LogLevel.Warning }),
  setUserId: Clarity.setCustomUserId,
  setTag: Clarity.setCustomTag,
  setScreenName: Clarity.setCurrentScreenName,
  pause: Clarity.pause,
  resume: Clarity.resume,
  getSessionUrl: Clarity.getCurrentSessionUrl,
};
