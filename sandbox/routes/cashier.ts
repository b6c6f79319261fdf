import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../back-office/answers';
import { cancelWithdrawal, pendingWithdrawals, withdraw } from '../back-office/funds';
import { amountLeft } from '../back-office/limit-keeping';
import { methodsFor } from '../cashier/methods';
import { type Answer, hasDeposited, type Payment, Payments } from '../cashier/payments';
import { providerPage } from '../cashier/provider-page';
import type { Player } from '../world/players';
import type { World } from '../world/world';

interface Order {
  orderId: string;
  amount: number;
  provider: string;
  bonusCode?: string;
}

const FONTS = {
  '500Medium': require.resolve('@expo-google-fonts/bitter/500Medium/Bitter_500Medium.ttf'),
  '700Bold': require.resolve('@expo-google-fonts/bitter/700Bold/Bitter_700Bold.ttf'),
};

const MIN = 10;
const MAX = 5000;

/** The pages with which players pay, what these pages ask, and the payment provider's page outside of them. */
export function serveCashier(server: FastifyInstance, world: World): void {
  const payments = new Payments(world);

  server.get<{ Querystring: { type?: string } }>('/mobileApp/cashier', async ({ query }, reply) => {
    const page = query.type === 'quickDepositButton' ? 'button' : 'cashier';
    return reply.type('text/html').send(await readFile(join(__dirname, `../cashier/${page}.html`), 'utf8'));
  });

  server.get<{ Params: { face: '500Medium' | '700Bold' } }>(
    '/cashier/fonts/:face',
    async ({ params }, reply) => reply.type('font/ttf').send(await readFile(FONTS[params.face])),
  );

  const serve = <Content>(answer: (player: Player, request: FastifyRequest) => Content) =>
    async function handler(request: FastifyRequest): Promise<Content> {
      const player = world.findByToken(request.headers.authorization ?? '');
      if (!player) throw withStatus(401, 'Unauthorized');
      try {
        return answer(player, request);
      } catch (failure) {
        throw failure instanceof Refusal ? refuse('validationMaxErrorMessage', player.cash / 100) : failure;
      }
    };
  /** Whose answer was lost sends the same order again, and gets the answer to the first. */
  const serveOnce = (take: (player: Player, order: Order) => object) =>
    serve((player, { body }) => {
      const order = body as Order;
      const id = `${player.id} ${order.orderId}`;
      const answer = answers.get(id) ?? take(player, order);
      answers.set(id, answer);
      return answer;
    });
  const answers = new Map<string, object>();
  const idOf = ({ params }: FastifyRequest) => (params as { id: string }).id;
  const paymentOf = (player: Player, request: FastifyRequest) => {
    const payment = payments.find(idOf(request));
    if (payment?.player !== player) throw withStatus(404, 'No such payment');
    return payment;
  };

  server.get(
    '/cashier/api/account',
    serve((player) => ({
      amount: (player.cash + player.bonus) / 100,
      withdrawable: player.cash / 100,
      currency: player.currency,
      isFtd: !hasDeposited(player),
      methods: methodsFor(player),
      pending: pendingWithdrawals(player).map(({ id, amount }) => ({ id, amount: amount / 100 })),
    })),
  );
  server.post(
    '/cashier/api/deposits',
    serveOnce((player, { amount, provider, bonusCode }) => {
      if (!(amount >= MIN)) throw refuse('validationMinErrorMessage', MIN);
      if (amount > MAX) throw refuse('validationMaxErrorMessage', MAX);
      const left = amountLeft(player, 'DEPOSIT');
      if (amount > left) throw refuse(left ? 'oversteppingLimit' : 'reachedLimit');
      const payment = payments.open(player, amount, provider, bonusCode);
      return { payment: describe(payment), dialog: openDialog(payment) };
    }),
  );
  server.get(
    '/cashier/api/payments/:id',
    serve((player, request) => describe(paymentOf(player, request))),
  );
  server.post(
    '/cashier/api/payments/:id/cancel',
    serve((player, request) => {
      const payment = paymentOf(player, request);
      payments.cancel(payment);
      return describe(payment);
    }),
  );
  server.post(
    '/cashier/api/withdrawals',
    serveOnce((player, { amount }) => {
      if (!(amount >= MIN)) throw refuse('validationMinErrorMessage', MIN);
      const { id } = withdraw(world, player, Math.round(amount * 100));
      return { payment: { txId: id, amount, status: 'WAITING_APPROVAL' } };
    }),
  );
  server.post(
    '/cashier/api/withdrawals/:id/cancel',
    serve((player, request) => {
      cancelWithdrawal(world, player, idOf(request));
      return {};
    }),
  );

  /** A card payment comes as a form, whose button hides its `submit` as many do, a bank payment as a link. */
  const openDialog = ({ txId, provider }: Payment) => {
    const url = `${world.origin}/pay/${txId}`;
    if (provider === 'upi') return { url: `upi://pay?pa=zevlora@northbank&tr=${txId}` };
    if (provider === 'bank') return { url, dialogId: txId };
    return {
      html: `<form name="card" method="post" action="${url}"><button name="submit">Continue</button></form>`,
      formName: 'card',
    };
  };

  server.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );
  server.route({
    method: ['GET', 'POST'],
    url: '/pay/:id',
    handler: async (request, reply) => {
      const payment = payments.find(idOf(request));
      if (!payment) throw withStatus(404, 'No such payment');
      return reply.type('text/html').send(providerPage(payment));
    },
  });
  server.post<{ Params: { id: string }; Body: { answer: Answer } }>(
    '/pay/:id/answer',
    async ({ params, body }, reply) => {
      const payment = payments.find(params.id);
      if (!payment) throw withStatus(404, 'No such payment');
      payments.answer(payment, body.answer);
      // The bank's address tells the app nothing: the cashier page finds out by itself, and has the bank's page closed.
      if (payment.provider === 'bank') return reply.redirect('/pay/return', 303);
      return reply.redirect(`/pay/return?txId=${payment.txId}&status=${payment.status}`, 303);
    },
  );
  server.get('/pay/return', async (_, reply) => reply.type('text/html').send('<p>Back to the casino…</p>'));
}

const describe = ({ player, ...payment }: Payment) => payment;

/** By the name of a text of the cashier, and the amount that the text tells. */
const refuse = (text: string, amount?: number) => withStatus(400, [text, amount].join(' ').trim());

const withStatus = (statusCode: number, message: string) => Object.assign(new Error(message), { statusCode });
