/** A newer script bundle that is installed and waits for the next start. */
export interface FetchedUpdate {
  /** It should not wait. */
  isMandatory: boolean;
}
