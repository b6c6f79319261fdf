import { format, parseISO } from 'date-fns';
import type { PickDate } from './types';

const toDay = (date: Date | undefined) => (date ? format(date, 'yyyy-MM-dd') : '');

/** The browser's own calendar, in a dialog that waits for an answer as the phone's does. */
export const pickDate: PickDate = ({ title, value, earliest, latest, confirmLabel, cancelLabel, color }) => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('aria-label', title);
  Object.assign(dialog.style, {
    border: 'none',
    borderRadius: '12px',
    padding: '20px',
    font: '16px sans-serif',
  });

  const heading = document.createElement('p');
  heading.textContent = title;
  const field = Object.assign(document.createElement('input'), {
    type: 'date',
    value: toDay(value),
    min: toDay(earliest),
    max: toDay(latest),
    ariaLabel: title,
  });
  Object.assign(field.style, { display: 'block', height: '44px', marginBottom: '16px', font: 'inherit' });
  const button = (label: string, answer: string) => {
    const element = Object.assign(document.createElement('button'), { textContent: label });
    Object.assign(element.style, {
      height: '44px',
      minWidth: '88px',
      border: 'none',
      background: 'none',
      font: 'inherit',
      borderBottom: `2px solid ${color}`,
    });
    element.onclick = () => dialog.close(answer);
    return element;
  };
  dialog.append(heading, field, button(cancelLabel, ''), button(confirmLabel, 'set'));
  document.body.append(dialog);
  dialog.showModal();

  return new Promise((resolve) => {
    dialog.onclose = () => {
      dialog.remove();
      const isChosen = dialog.returnValue === 'set' && field.value && field.validity.valid;
      resolve(isChosen ? parseISO(field.value) : undefined);
    };
  });
};
