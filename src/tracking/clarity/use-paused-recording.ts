import { useEffect, useState } from 'react';
import { nextTick } from '#/core/utils/timing';
import { sessionRecording } from '#/platform/session-recording';
import { quietly } from '../quietly';

/** A screen that was left, be it by a logout, can be seen until its transition has ended. */
const AFTER_TRANSITION = 1000;

let holders = 0;

/** For screens that show a secret: true once it can be drawn without being recorded. */
export function usePausedRecording(): boolean {
  const [isPaused, setIsPaused] = useState(false);
  useEffect(() => {
    holders += 1;
    quietly(sessionRecording.pause).then(() => setIsPaused(true));
    return () => {
      nextTick(() => {
        holders -= 1;
        if (!holders) quietly(sessionRecording.resume);
      }, AFTER_TRANSITION);
    };
  }, []);
  return isPaused;
}
