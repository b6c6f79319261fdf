import { sessionRecording } from '#/platform/session-recording';
import { quietly } from '../quietly';

/** Goes with every log record, so that a failure can be watched in the recording. */
export const msClarityContext = {
  initialized: false,
  /** Empty until the recording has its link. */
  sessionUrl: '',

  get() {
    const { initialized, sessionUrl } = msClarityContext;
    if (initialized && !sessionUrl) {
      quietly(async () => {
        msClarityContext.sessionUrl = (await sessionRecording.getSessionUrl()) || '';
      });
    }
    return { sessionUrl, initialized };
  },
};
