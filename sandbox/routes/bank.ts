/*
 * Plays both sides of a payment by bank: the operator's pages and the bank's own. The operator's
 * API gives the page its state and a link to the bank, which carries the transaction's signature.
 * At the bank either a form is shown or, if `world.bankHabit` is set, the answer is given at once.
 * Both ways lead through `answer`, which settles the transaction and returns the address of the
 * operator's return page.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { escapeHtml } from '../../src/ui/html/escape-html';
import { answerBank, BANK_ANSWERS, type BankHabit, type BankTransaction } from '../back-office/bank';
import type { BankCustomer } from '../back-office/bank-customers';
import { answerButtons, askedAmount, northbankPage } from '../bank/northbank';
import { translatePage } from '../content/languages';
import { writeMoney } from '../content/money';
import type { World } from '../world/world';

/** Northbank knows them, the casino does not yet. */
const NEWCOMERS: readonly BankCustomer[] = [
  { firstName: 'Liisa', lastName: 'Korhonen', dob: '1988-03-12' },
  { firstName: 'Veikko', lastName: 'Laine', dob: '1979-11-02' },
];

const nameOf = ({ firstName, lastName }: BankCustomer) => `${firstName} ${lastName}`;

/** The operator's page that takes a player through a transaction by bank, and the bank's own, which is elsewhere. */
export function serveBank(server: FastifyInstance, world: World): void {
  /** The same machine by another name, which makes it another website. */
  const bankOrigin = () => world.origin.replace('localhost', '127.0.0.1');
  const find = (signature: string): BankTransaction => {
    // Searches the values by signature; Fastify turns the `statusCode` on the error into a 404.
    const found = [...world.bankTransactions.values()].find((one) => one.signature === signature);
    if (!found) throw Object.assign(new Error('No such transaction'), { statusCode: 404 });
    return found;
  };

  const answer = (signature: string, { answer, customer }: BankHabit) => {
    // The form asks for no name when the payer is known already. Then, as with a name not on the
    // list, the first customer is taken.
    const person = customers().find((one) => nameOf(one) === customer) ?? customers()[0];
    answerBank(world, find(signature), answer, person);
    return `${world.origin}/mobileApp/brite/redirect`;
  };

  // Built anew on each call from the Finnish players with a date of birth. A newcomer drops off
  // the list once such a player has the same name, so no name from `NEWCOMERS` appears twice.
  const customers = (): BankCustomer[] => {
    const finns = world.players.filter(({ countryCode, dob }) => countryCode === 'FI' && dob);
    const known = finns.map(({ firstName, lastName, dob = '' }) => ({ firstName, lastName, dob }));
    const names = new Set(known.map(nameOf));
    return [...known, ...NEWCOMERS.filter((one) => !names.has(nameOf(one)))];
  };

  /** In the language of the transaction that has just begun: its page hears of it only later. */
  const servePage = (path: string, file: string) =>
    server.get(path, async (_, reply) => {
      // A Map keeps the order of insertion, so the last value is the newest transaction; with none
      // at all the locale is undefined.
      const { locale } = [...world.bankTransactions.values()].at(-1) ?? {};
      const page = await readFile(join(__dirname, '../bank', file), 'utf8');
      return reply.type('text/html').send(translatePage(locale, page));
    });
  servePage('/mobileApp/brite', 'start-page.html');
  servePage('/mobileApp/brite/redirect', 'return-page.html');

  server.get<{ Params: { signature: string } }>('/mobileApp/brite/api/:signature', async ({ params }) => {
    const { amount, currency, pageState, signature } = find(params.signature);
    return {
      sum: amount ? writeMoney(amount, currency) : '',
      state: pageState,
      bank: `${bankOrigin()}/northbank/${signature}`,
    };
  });
  server.post<{ Params: { signature: string } }>(
    '/mobileApp/brite/api/:signature/begin',
    async ({ params }) => {
      const transaction = find(params.signature);
      // Only state 0 moves on, so a repeated begin can't set a later state back.
      if (transaction.pageState === 0) transaction.pageState = 1;
      return {};
    },
  );

  // With a habit set, merely opening this address settles the transaction, and no form is seen.
  server.get<{ Params: { signature: string } }>(
    '/northbank/:signature',
    async ({ params: { signature } }, reply) =>
      world.bankHabit
        ? reply.redirect(answer(signature, world.bankHabit), 303)
        : reply.type('text/html').send(bankPage(find(signature), customers())),
  );
  server.post<{ Params: { signature: string }; Body: BankHabit }>(
    '/northbank/:signature',
    async ({ params, body }, reply) => {
      // Silence never reaches `answerBank`, so the transaction stays open while the player looks
      // at a waiting page.
      if (body.answer === 'silence') {
        return reply
          .type('text/html')
          .send(northbankPage(find(params.signature).locale, '<section><p>One moment…</p></section>'));
      }
      // A 303 makes the browser fetch the return page with GET after this POST.
      return reply.redirect(answer(params.signature, body), 303);
    },
  );
}

function bankPage(
  { amount, currency, payer, signature, locale }: BankTransaction,
  customers: BankCustomer[],
): string {
  // A transaction without an amount is shown as a plain login.
  const asked = amount
    ? `<p>Zevlora asks for</p>${askedAmount(amount, currency)}`
    : '<p>Log in to Zevlora</p>';
  // An option without a value attribute submits its text, so `answer` receives the full name and
  // can compare it with `nameOf`. Names come from player data and have to be escaped.
  const people = customers.map((customer) => `<option>${escapeHtml(nameOf(customer))}</option>`);
  const whoPays = `<label>You are<select name="customer">${people.join('')}</select></label>`;
  return northbankPage(
    locale,
    `<section>${asked}</section>
<form method="post" action="/northbank/${signature}">
  ${payer ? '' : whoPays}
  ${answerButtons(BANK_ANSWERS)}
</form>`,
  );
}
