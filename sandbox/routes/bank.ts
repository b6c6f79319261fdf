import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { answerBank, BANK_ANSWERS, type BankAnswer, type BankTransaction } from '../back-office/bank';
import type { BankCustomer } from '../back-office/bank-customers';
import { answerButtons, askedAmount, northbankPage } from '../bank/northbank';
import type { World } from '../world/world';

/** Northbank knows them, the casino does not yet. */
const NEWCOMERS: readonly BankCustomer[] = [
  { firstName: 'Liisa', lastName: 'Korhonen', dob: '1988-03-12' },
  { firstName: 'Veikko', lastName: 'Laine', dob: '1979-11-02' },
];

/** The operator's page that takes a player through a transaction by bank, and the bank's own, which is elsewhere. */
export function serveBank(server: FastifyInstance, world: World): void {
  /** The same machine by another name, which makes it another website. */
  const bankOrigin = () => world.origin.replace('localhost', '127.0.0.1');
  const find = (signature: string): BankTransaction => {
    const found = [...world.bankTransactions.values()].find((one) => one.signature === signature);
    if (!found) throw Object.assign(new Error('No such transaction'), { statusCode: 404 });
    return found;
  };

  const customers = (): BankCustomer[] => {
    const finns = world.players.filter(({ countryCode, dob }) => countryCode === 'FI' && dob);
    const known = finns.map(({ firstName, lastName, dob = '' }) => ({ firstName, lastName, dob }));
    const isKnown = ({ firstName, lastName }: BankCustomer) =>
      known.some((one) => one.firstName === firstName && one.lastName === lastName);
    return [...known, ...NEWCOMERS.filter((one) => !isKnown(one))];
  };

  const servePage = (path: string, file: string) =>
    server.get(path, async (_, reply) =>
      reply.type('text/html').send(await readFile(join(__dirname, '../bank', file), 'utf8')),
    );
  servePage('/mobileApp/brite', 'start-page.html');
  servePage('/mobileApp/brite/redirect', 'return-page.html');

  server.get<{ Params: { signature: string } }>('/mobileApp/brite/api/:signature', async ({ params }) => {
    const { amount, currency, pageState, signature } = find(params.signature);
    return { amount, currency, state: pageState, bank: `${bankOrigin()}/northbank/${signature}` };
  });
  server.post<{ Params: { signature: string } }>(
    '/mobileApp/brite/api/:signature/begin',
    async ({ params }) => {
      const transaction = find(params.signature);
      if (transaction.pageState === 0) transaction.pageState = 1;
      return {};
    },
  );

  server.get<{ Params: { signature: string } }>('/northbank/:signature', async ({ params }, reply) =>
    reply.type('text/html').send(bankPage(find(params.signature), customers())),
  );
  server.post<{ Params: { signature: string }; Body: { answer: BankAnswer; customer?: string } }>(
    '/northbank/:signature',
    async ({ params, body }, reply) => {
      if (body.answer === 'silence') {
        return reply.type('text/html').send(northbankPage('<section><p>One moment…</p></section>'));
      }
      answerBank(world, find(params.signature), body.answer, customers()[Number(body.customer)]);
      return reply.redirect(`${world.origin}/mobileApp/brite/redirect`, 303);
    },
  );
}

function bankPage(
  { amount, currency, payer, signature }: BankTransaction,
  customers: BankCustomer[],
): string {
  const asked = amount
    ? `<p>Zevlora asks for</p>${askedAmount(amount, currency)}`
    : '<p>Log in to Zevlora</p>';
  const people = customers.map(
    ({ firstName, lastName }, index) => `<option value="${index}">${firstName} ${lastName}</option>`,
  );
  const whoPays = `<label>You are <select name="customer">${people.join('')}</select></label>`;
  return northbankPage(`<section>${asked}</section>
<form method="post" action="/northbank/${signature}">
  ${payer ? '' : whoPays}
  ${answerButtons(BANK_ANSWERS)}
</form>`);
}
