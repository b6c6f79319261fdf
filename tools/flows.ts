/** Writes docs/flows.md, the flows of money and accounts as the app runs them; with --check it only compares. */
import { readFileSync, writeFileSync } from 'node:fs';
import type { Cell, Machine } from '../src/core/machines/machine';
import { PAYMENT, WITHDRAWAL } from '../src/features/brite/payment/payment-table';
import { ACCOUNT_OPENING } from '../src/features/registration/account-opening';

const FILE = 'docs/flows.md';
const FLOWS: Machine<string, string, string>[] = [PAYMENT, WITHDRAWAL, ACCOUNT_OPENING];

const INTRODUCTION = `# Flows

Where money or an account is at stake, the app follows a table: what follows from each event in each state. The tables stand in the code, which runs by them and tests every way through them. This page is made from them by \`npm run flows\`.
`;

/** "payerComingIn" as "payer coming in". */
const spell = (name: string) => name.replaceAll(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

type Entry = [event: string, cell: Cell<string, string>];
type State = [name: string, row: Machine<string, string, string>['states'][string]];

function describeState(flow: Machine<string, string, string>, [state, { about, on }]: State): string {
  const entries = Object.keys(flow.events).map((event): Entry => [event, on[event] ?? 'never']);
  const steps = entries.flatMap(([event, cell]) => {
    if (cell === 'stays' || cell === 'never') return [];
    const [next, ...tasks] = cell;
    const then = next === state ? '' : `**${spell(next)}**`;
    return `| ${flow.events[event]} | ${tasks.map((task) => flow.tasks[task]).join('; ')} | ${then} |`;
  });
  const list = (kind: string) =>
    entries.flatMap(([event, cell]) => (cell === kind ? spell(event) : [])).join(', ');
  const rest = [
    ['Changes nothing', list('stays')],
    ['Cannot come', list('never')],
  ].flatMap(([label, names]) => (names ? `${label}: ${names}.` : []));
  const table = steps.length
    ? ['| What happens | What the app does | What comes next |', '|---|---|---|', ...steps, '']
    : [];
  return [`### ${spell(state)}`, '', about, '', ...table, rest.join(' '), ''].join('\n');
}

function describeFlow(flow: Machine<string, string, string>): string {
  const regardless = Object.entries(flow.regardless ?? {}).map(([event, reason]) => `- ${event}: ${reason}`);
  return [
    `## ${flow.title}`,
    '',
    `Begins with **${spell(flow.start)}**.`,
    '',
    ...(regardless.length ? ['Never changes anything:', '', ...regardless, ''] : []),
    ...Object.entries(flow.states).map((state) => describeState(flow, state)),
  ].join('\n');
}

const page = [INTRODUCTION, ...FLOWS.map(describeFlow)].join('\n');
if (!process.argv.includes('--check')) writeFileSync(FILE, page);
else if (readFileSync(FILE, 'utf8') !== page) {
  console.error(`${FILE} does not show the tables as they are: run "npm run flows".`);
  process.exitCode = 1;
}
