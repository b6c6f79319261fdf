import { type PlayerHandler, Refusal, textOf } from './answers';

/** Nothing is really sent: this code is the right one for every channel. */
export const VERIFICATION_CODE = '1234';

export const verificationHandlers: Record<string, PlayerHandler> = {
  'ecr/cvs/verificationStatus': ({ channels }, { channel }) => ({
    channelVerificationStatus: channels[textOf(channel)] ?? 'NOT_INTIATED',
  }),
  'ecr/cvs/sendChannelVerificationCode': ({ channels }, { channel }) => {
    channels[textOf(channel)] = 'INITIATED';
  },
  'ecr/cvs/verifyChannel': ({ channels }, { channel, verificationCode }) => {
    if (!channels[textOf(channel)]) throw new Refusal(40020, 'VERIFICATION_NOT_INITIATED');
    if (verificationCode !== VERIFICATION_CODE) throw new Refusal(40019, 'INVALID_VERIFICATION_CODE');
    channels[textOf(channel)] = 'SUCCESS';
    return { channelVerificationStatus: 'SUCCESS' };
  },
};
