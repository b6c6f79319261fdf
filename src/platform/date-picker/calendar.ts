import {
  addDays,
  addMonths,
  eachDayOfInterval,
  endOfMonth,
  getISODay,
  isSameDay,
  startOfDay,
  startOfISOWeek,
  startOfMonth,
} from 'date-fns';
import type { DateQuestion } from './types';

const ARROWS = { '«': -12, '‹': -1, '›': 1, '»': 12 };

/** One month of days at a time, in the language of the page. */
export function createCalendar({
  value,
  earliest,
  latest,
}: Pick<DateQuestion, 'value' | 'earliest' | 'latest'>) {
  const write = (date: Date, format: Intl.DateTimeFormatOptions) =>
    date.toLocaleDateString(document.documentElement.lang || undefined, format);
  const writeMonth = (date: Date) => write(date, { month: 'long', year: 'numeric' });
  const isOffered = (from: Date, to = from) =>
    !(earliest && to < startOfDay(earliest)) && !(latest && from > latest);

  let chosen = startOfDay(value);
  let month = startOfMonth(value);

  const heading = createElement('strong', { ariaLive: 'polite' });
  const days = createElement('div', { className: 'days' });
  const arrows = Object.entries(ARROWS).map(([sign, months]) => ({
    months,
    button: createButton(sign, () => {
      month = addMonths(month, months);
      draw();
    }),
  }));
  const weekdays = eachDayOfInterval({
    start: startOfISOWeek(value),
    end: addDays(startOfISOWeek(value), 6),
  });

  const createDay = (day: Date) => {
    const button = createButton(String(day.getDate()), () => {
      chosen = day;
      draw();
      days.querySelector<HTMLElement>('[aria-pressed=true]')?.focus();
    });
    button.ariaLabel = write(day, { dateStyle: 'long' });
    button.ariaPressed = String(isSameDay(day, chosen));
    button.disabled = !isOffered(day);
    return button;
  };

  function draw() {
    heading.textContent = writeMonth(month);
    for (const { months, button } of arrows) {
      const target = addMonths(month, months);
      button.ariaLabel = writeMonth(target);
      button.disabled = !isOffered(target, endOfMonth(target));
    }
    const dates = eachDayOfInterval({ start: month, end: endOfMonth(month) }).map(createDay);
    dates[0]?.style.setProperty('grid-column', String(getISODay(month)));
    const names = weekdays.map((day) =>
      createElement('span', { textContent: write(day, { weekday: 'short' }), ariaHidden: 'true' }),
    );
    days.replaceChildren(...names, ...dates);
  }
  draw();

  const [yearBack, monthBack, monthOn, yearOn] = arrows.map(({ button }) => button);
  const header = createElement('div', { className: 'month' });
  header.append(...[yearBack, monthBack, heading, monthOn, yearOn].filter((part) => part !== undefined));
  return { parts: [header, days], getChosen: () => chosen };
}

export const createElement = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
) => Object.assign(document.createElement(tag), properties);

export const createButton = (textContent: string, onclick: () => void) =>
  createElement('button', { type: 'button', textContent, onclick });
