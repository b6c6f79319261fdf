export interface SessionRecording {
  start(projectId: string): void;
  setUserId(id: string): Promise<unknown>;
  setTag(name: string, value: string): Promise<unknown>;
  setScreenName(name: string): Promise<unknown>;
  /** Link to the recording that is being made. */
  getSessionUrl(): Promise<string | undefined>;
}
