/** What the phone lets an app use only after its player has agreed. */
export type Permission = 'camera' | 'location';

/** Shown before the phone's own question for the camera, where the phone thinks that it needs a reason. */
export interface Rationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
}

export interface Permissions {
  /** Whether it is held, without asking the player. */
  check(permission: Permission): Promise<boolean>;
  /** "granted" alone opens the way; any other answer is the phone's own word. */
  request(permission: Permission, rationale?: Rationale): Promise<string>;
  /** The app's page in the phone's settings, where a refusal can be taken back. */
  openSettings(): Promise<void>;
}
