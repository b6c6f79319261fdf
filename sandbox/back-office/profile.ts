import { EMAIL_PATTERN } from '../../src/constants/formats';
import type { UserProfile } from '../../src/core/requests/records';
import type { Player } from '../world/players';
import type { World } from '../world/world';
import { type Body, type OpenHandler, type PlayerHandler, Refusal, textOf } from './answers';

/** What a player may change, named as on the wire. */
const CHANGEABLE = [
  'firstName',
  'lastName',
  'dob',
  'countryCode',
  'state',
  'language',
  'address1',
  'zip',
  'city',
  'phoneIsdCode',
  'phoneNumber',
  'mobileIsdCode',
  'mobileNumber',
  'industry',
  'occupation',
] as const satisfies (keyof Player & keyof UserProfile)[];

const REQUIRED = ['firstName', 'lastName', 'dob', 'address1', 'zip', 'city', 'mobileNumber'] as const;

const changesOf = (body: Body): Partial<Player> =>
  Object.fromEntries(
    CHANGEABLE.filter((field) => field in body).map((field) => [field, textOf(body[field])]),
  );

const profileOf = (player: Player): UserProfile => ({
  ...Object.fromEntries(CHANGEABLE.map((field) => [field, player[field]])),
  ecrExternalID: player.id,
  emailId: player.email,
  jurisdiction: player.jurisdiction,
  createdTime: player.createdAt,
  affiliateId: player.affiliateId,
  profileAcknowledgementRecommended: Boolean(player.isAcknowledgementDue),
});

function requireFreeEmail(world: World, email: string): void {
  if (world.findByEmail(email)) throw new Refusal(10027, 'DUPLICATE_EMAIL_ID');
}

export const profileHandlers: Record<string, PlayerHandler> = {
  'ecr/ups/getUserProfile': (player) => {
    if (player.pausedUntil === Number.POSITIVE_INFINITY) {
      throw new Refusal(100437, 'CLOSED_FOR_NO_REASON_CUSTOMER_REQ');
    }
    return profileOf(player);
  },
  'ecr/ups/updateUserProfile': (player, body) => {
    const changes = changesOf(body);
    if ('zipCode' in body) changes.zip = textOf(body.zipCode);
    if ('mobileNumber' in changes && changes.mobileNumber !== player.mobileNumber) delete player.channels.sms;
    Object.assign(player, changes);
    if ('nationalId' in body) player.identityDocument = textOf(body.nationalId);
  },
  'ecr/ups/updatePlayerDetailsAcknowledgement': (player) => {
    player.isAcknowledgementDue = false;
  },
  'ecr/ups/checkUserProfile': (player) => ({
    missingFields: REQUIRED.filter((field) => !player[field]).map((field) =>
      field === 'zip' ? 'zipCode' : field,
    ),
  }),

  'ecr/ups/getEmployerDetails': ({ employer }) => employer,
  'ecr/ups/updateEmployerDetails': (player, { partnerID, labelID, ...employer }) => {
    player.employer = employer;
  },
  'ecr/ups/getSubscriptionPreferences': ({ subscriptions }) => subscriptions,
  'ecr/ups/updateSubscriptionPreferences': (player, body, world) => {
    const { subscriptions } = player;
    if ('emailSubscribed' in body) subscriptions.emailSubscribed = body.emailSubscribed === true;
    if ('mobileSubscribed' in body) subscriptions.mobileSubscribed = body.mobileSubscribed === true;
    world.events.emit('notice', player, 'subscriptions');
  },

  'ecr/ups/updatePassword': (player, { oldPassword, newPassword }) => {
    if (oldPassword !== player.password) throw new Refusal(10025, 'OLD_PASSWORD_WRONG');
    if (newPassword === player.password) throw new Refusal(40022, 'PASSWORD_MATCHED_WITH_OLD');
    player.password = textOf(newPassword);
  },
  'ecr/auth/verifyPassword': (player, { password }) => {
    if (password !== player.password) throw new Refusal(20009, 'INVALID_PASSWORD');
  },
  'ecr/ups/updateEmailId': (player, { newEmailId }, world) => {
    requireFreeEmail(world, textOf(newEmailId));
    player.email = textOf(newEmailId);
    delete player.channels.email;
  },
  'ecr/ups/setScreenName': () => {},

  'ecr/ups/getUserTags': ({ tags }) => ({ tag: tags }),
  'ecr/ups/addUserTags': (player, { tag }) => {
    player.tags = [...new Set([...player.tags, textOf(tag)])];
  },
};

/** False for a day that the calendar does not have. */
export function isOfAge(date: string): boolean {
  const birthday = new Date(date);
  birthday.setFullYear(birthday.getFullYear() + 18);
  return birthday.getTime() <= Date.now();
}

/** For the account platform's own registration and the one through the platform layer. */
export function registerPlayer(world: World, form: Body): Player {
  const email = textOf(form.emailID);
  if (!EMAIL_PATTERN.test(email)) throw new Refusal(10002, 'INVALID_REQUEST');
  requireFreeEmail(world, email);
  const isSubscribed = form.emailAndMobileSubscribed === true;
  return world.addPlayer({
    ...changesOf(form),
    subscriptions: { emailSubscribed: isSubscribed, mobileSubscribed: isSubscribed },
    email,
    password: textOf(form.password),
    currency: textOf(form.ecrCurrency) || 'EUR',
    affiliateId: textOf(form.affiliateId) || undefined,
  });
}

const provinces: Record<string, string> = {
  AB: 'Alberta',
  BC: 'British Columbia',
  MB: 'Manitoba',
  NB: 'New Brunswick',
  NL: 'Newfoundland and Labrador',
  NS: 'Nova Scotia',
  ON: 'Ontario',
  PE: 'Prince Edward Island',
  QC: 'Quebec',
  SK: 'Saskatchewan',
};

/** Forms send the name, profiles keep the code. */
export const stateCodeOf = (name: unknown) =>
  Object.entries(provinces).find(([, stateName]) => stateName === name)?.[0] ?? name;

export const isMobileNumberTaken = ({ players }: World, { mobileNumber, mobileIsdCode }: Body) =>
  players.some(
    (player) =>
      player.mobileNumber === textOf(mobileNumber) && player.mobileIsdCode === textOf(mobileIsdCode),
  );

export const registrationHandlers: Record<string, OpenHandler> = {
  'ecr/registration/register': (form, world) => {
    if (!isOfAge(textOf(form.dob))) throw new Refusal(100201, 'KYC_VERIFICATION_FAILED');
    if (isMobileNumberTaken(world, form)) throw new Refusal(10029, 'DUPLICATE_MOBILE_NUMBER');
    return { ecrExternalID: registerPlayer(world, form).id };
  },
  'ecr/registration/emailExist': ({ emailID }, world) => {
    if (!EMAIL_PATTERN.test(textOf(emailID))) throw new Refusal(10002, 'INVALID_REQUEST');
    const externalId = world.findByEmail(textOf(emailID))?.id;
    return externalId ? { externalId } : {};
  },
  'ecr/registration/checkUserAvailability': (phone, world) => {
    if (isMobileNumberTaken(world, phone)) throw new Refusal(10029, 'DUPLICATE_MOBILE_NUMBER');
  },
  'ecr/ups/forgotPassword': ({ emailId }, world) => {
    if (!world.findByEmail(textOf(emailId))) throw new Refusal(100166, 'WRONG_EMAIL_ID');
  },
  'master/getStates': ({ countryCode }) => ({
    stateDetails:
      countryCode === 'CA'
        ? Object.entries(provinces).map(([stateCode, stateName]) => ({ stateCode, stateName }))
        : [],
  }),
};
