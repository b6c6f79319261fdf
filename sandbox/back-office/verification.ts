import { type PlayerHandler, Refusal, textOf } from './answers';

/** Nothing is really sent: this code is the right one for every channel. */
export const VERIFICATION_CODE = '1234';
export const CODE_VALIDITY = 10 * 60 * 1000;
const MOST_TRIES = 5;

export const verificationHandlers: Record<string, PlayerHandler> = {
  'ecr/cvs/verificationStatus': ({ channels }, { channel }) => ({
    channelVerificationStatus: channels[textOf(channel)]?.status ?? 'NOT_INTIATED',
  }),
  'ecr/cvs/sendChannelVerificationCode': (player, { channel }) => {
    const target = channel === 'email' ? player.email : player.mobileNumber;
    if (!target) throw new Refusal(10002, 'INVALID_REQUEST');
    player.codesSentTo.push(target);
    player.channels[textOf(channel)] = { status: 'INITIATED', sentAt: Date.now(), tries: 0 };
  },
  'ecr/cvs/verifyChannel': ({ channels }, { channel, verificationCode }) => {
    const sent = channels[textOf(channel)];
    if (sent?.status !== 'INITIATED') throw new Refusal(40020, 'VERIFICATION_NOT_INITIATED');
    if (Date.now() > sent.sentAt + CODE_VALIDITY) throw new Refusal(40018, 'VERIFICATION_SESSION_EXPIRED');
    if (sent.tries >= MOST_TRIES) throw new Refusal(40017, 'VERIFICATION_RETRY_LIMIT_REACHED');
    sent.tries += 1;
    if (verificationCode !== VERIFICATION_CODE) throw new Refusal(40019, 'INVALID_VERIFICATION_CODE');
    sent.status = 'SUCCESS';
    return { channelVerificationStatus: 'SUCCESS' };
  },
};
