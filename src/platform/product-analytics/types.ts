type Properties = Record<string, unknown>;

export interface ProductAnalyticsClient {
  initialize(serverUrl: string | undefined): Promise<void>;
  identify(id: string): Promise<void>;
  /** On the player's record there; the first value stays. */
  setPersonOnce(properties: Properties): void;
  setPerson(properties: Properties): void;
  track(event: string, properties: Properties): void;
  reset(): void;
}
