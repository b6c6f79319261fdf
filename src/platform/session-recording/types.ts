export interface SessionRecording {
  start(projectId: string): void;
  setUserId(id: string): Promise<unknown>;
  setTag(name: string, value: string): Promise<unknown>;
  setScreenName(name: string): Promise<unknown>;
  /** Until `resume`, which does nothing to a recording that runs. */
  pause(): Promise<unknown>;
  resume(): Promise<unknown>;
  /** Link to the recording that is being made. */
  getSessionUrl(): Promise<string | undefined>;
}
