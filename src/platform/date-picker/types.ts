export interface DateQuestion {
  title: string;
  value: Date;
  earliest?: Date;
  latest?: Date;
  confirmLabel: string;
  cancelLabel: string;
  /** Of the buttons. */
  color: string;
}

/** Lets the player choose a day in a dialog; nothing when they cancel. */
export type PickDate = (question: DateQuestion) => Promise<Date | undefined>;
