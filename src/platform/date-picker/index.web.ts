import { createButton, createCalendar, createElement } from './calendar';
import type { PickDate } from './types';

/** A calendar in a dialog that waits for an answer as the phone's does. */
export const pickDate: PickDate = ({ title, confirmLabel, cancelLabel, color, ...range }) => {
  const calendar = createCalendar(range);
  const dialog = createElement('dialog', { ariaLabel: title });
  dialog.style.setProperty('--color', color);

  const answers = createElement('div', { className: 'answers' });
  answers.append(
    createButton(cancelLabel, () => dialog.close()),
    createButton(confirmLabel, () => dialog.close('chosen')),
  );
  dialog.append(
    createElement('style', { textContent: LOOK }),
    createElement('h2', { textContent: title }),
    ...calendar.parts,
    answers,
  );
  document.body.append(dialog);
  dialog.showModal();
  dialog.querySelector<HTMLElement>('[aria-pressed=true]')?.focus();

  return new Promise((resolve) => {
    dialog.onclose = () => {
      dialog.remove();
      resolve(dialog.returnValue === 'chosen' ? calendar.getChosen() : undefined);
    };
  });
};

const LOOK = `@scope {
  :scope { box-sizing: border-box; width: min(360px, 100% - 24px); padding: 20px 16px 12px; border: 0;
    border-radius: 8px; color: #2f2f2f; font: 15px Bitter, serif }
  :scope::backdrop { background: #2f2f2f66 }
  h2 { margin: 0 0 12px; font-size: 20px; text-align: center }
  button { min-height: 44px; border: 0; border-radius: 6px; background: none; color: inherit; font: inherit;
    cursor: pointer }
  button:disabled { opacity: 0.3; cursor: default }
  button:focus-visible { outline: 2px solid #2f2f2f }
  .month { display: flex; align-items: center }
  .month strong { flex: 1; text-align: center }
  .month strong::first-letter { text-transform: uppercase }
  .month button { width: min(40px, 13%); font-size: 22px }
  .days { display: grid; grid-template-columns: repeat(7, 1fr); min-height: 300px; align-content: start;
    text-align: center }
  .days span { padding: 8px 0; font-size: 12px; opacity: 0.7 }
  [aria-pressed=true] { background: var(--color); font-weight: 700 }
  .answers { display: flex; gap: 8px }
  .answers button { flex: 1; font-weight: 700 }
  .answers button:last-child { background: var(--color) }
}`;
