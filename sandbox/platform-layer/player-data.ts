import { cancelWithdrawal } from '../back-office/funds';
import { inWordsOf } from '../content/languages';
import { TERMS } from '../content/terms';
import { type Call, forPlayer, type LayerHandlers, notFound } from './answers';
import { listWithdrawals } from './notices';

export const playerDataHandlers: LayerHandlers = {
  'GET /player/profile': forPlayer(({ secondFactor }) => ({
    authenticatorType: secondFactor?.type ?? null,
    enableTwoFactorAuthentication: Boolean(secondFactor),
  })),
  'GET /player/profile/custom': forPlayer(customData),
  'POST /player/profile/custom': forPlayer((player, { body }) => {
    Object.assign(player.custom, body.data);
    return customData(player);
  }),
  'DELETE /player/profile/custom': forPlayer((player, { body }) => {
    delete player.custom[String(body.path)];
    return customData(player);
  }),
  'POST /player/notes/ontario-kyc-check': forPlayer((player, { body }) => {
    player.kycChecks.push(String(body.id));
    return {};
  }),
  'GET /player/btag': ({ player }) => ({ payload: player?.btag ? [{ btag: player.btag }] : [] }),

  'GET /brand/tnc': ({ query }) => inWordsOf(query, TERMS),
  'GET /player/tnc/ack': forPlayer(({ acknowledgedTerms }, { query }: Call) => {
    if (!acknowledgedTerms.includes(query.tnc ?? '')) throw notFound('acknowledgement');
    return { ack: true };
  }),
  'POST /player/tnc/ack': forPlayer(({ acknowledgedTerms }, { body }) => {
    acknowledgedTerms.push(String(body.tnc));
    return { ack: true };
  }),

  'GET /auth/chatbot/token/:provider': forPlayer(({ id }) => ({
    additionalToken: `chat-${id}`,
    ostrixToken: `chat-proof-${id}`,
  })),
  'DELETE /auth/chatbot/token/:provider': () => ({}),
  'GET /chatbots/config': () => ({
    chatbotProvider: 'INTERCOM',
    configurations: [{ meta: { config: { tokenSessionExpiration: 3600 } } }],
  }),

  'GET /cashier/withdrawal/pending': forPlayer(listWithdrawals),
  'POST /cashier/withdrawal/cancel': forPlayer((player, { world, body }) => {
    cancelWithdrawal(world, player, String(body.transactionId));
    return {};
  }),
};

function customData({ custom }: { custom: Record<string, unknown> }) {
  return { meta: { custom } };
}
