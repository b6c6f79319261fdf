/*
 * Checks the rules of the bank flow against tables: which transaction statuses count as ended,
 * barred, failed, under way or paid, when maintenance is on, how long the sign-up countdown lasts
 * and where the gambling warning stands. The rules read their texts from i18n and their switches
 * from the store, so the tabled cases first install a text or dispatch a config and then ask the
 * rule.
 */
import { BRITE_TXN_TYPES, type BriteTxnType } from '#/constants/payments';
import { setMobileAppConfig } from '#/core/app-slice/slice';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import { i18n } from '#/core/translation/i18n';
import { getRegistrationRedirectionDelay } from './constants';
import { getPspMaintenanceStatus } from './maintenance';
import {
  getBriteStateDescription,
  getDepositOutcome,
  getNegativeCategoryUserStatusCheck,
  getTransactionCompletition,
  getTransactionFailure,
} from './outcomes';
import { checkShouldDisplayRgWarningMessage } from './rg-warning';

const say = (brite: Record<string, string>) => i18n.install('fi', { brite });

test('each status means one thing to everybody', () => {
  // filter keeps the order of BRITE_TXN_TYPES, so the expected lists below stand in that order
  // too; moving a status there changes what is expected here.
  const statuses = Object.values(BRITE_TXN_TYPES);
  const which = (means: (status: BriteTxnType) => boolean) => statuses.filter(means);
  // DEPOSIT_SUCCESS shows what the second argument does: by itself it is ended and paid, but with
  // true it is still "Processing" and not yet ended. The "paid" line passes a status of FAILURE on
  // purpose: for these two transactions txnStatus outweighs it.
  expect({
    ended: which((status) => getTransactionCompletition(status, true)),
    endedWithoutRegistration: which((status) => getTransactionCompletition(status, false)),
    barred: which(getNegativeCategoryUserStatusCheck),
    failed: which((transactionStatus) => getTransactionFailure({ transactionStatus, isLogin: false })),
    failedLogin: which((transactionStatus) => getTransactionFailure({ transactionStatus, isLogin: true })),
    underWay: which((txnStatus) => getDepositOutcome({ status: 'SUCCESS', txnStatus }) === 'Processing'),
    underWayWithRegistration: which(
      (txnStatus) => getDepositOutcome({ status: 'SUCCESS', txnStatus }, true) === 'Processing',
    ),
    paid: which((txnStatus) => getDepositOutcome({ status: 'FAILURE', txnStatus }) === 'Successful'),
  }).toEqual({
    ended: ['LOGIN_WITHOUT_DEPOSIT', 'CASHIER_TRANSFER_SUCCESS', 'DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED'],
    endedWithoutRegistration: [
      'LOGIN_WITHOUT_DEPOSIT',
      'DEPOSIT_SUCCESS',
      'CASHIER_TRANSFER_SUCCESS',
      'DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED',
    ],
    barred: ['RG_LIMITS_EXCEEDED', 'CATEGORY_LIMITS_EXCEEDED', 'NEGATIVE_CATEGORY_USER'],
    failed: [
      'CASHIER_INIT_DEPOSIT_FAILED',
      'DEPOSIT_FAILED',
      'CASHIER_TRANSFER_FAILED',
      'DEPOSIT_OPTION_MAX_DAILY_LIMIT_REACHED',
    ],
    failedLogin: ['DEPOSIT_FAILED', 'CASHIER_TRANSFER_FAILED'],
    underWay: ['INIT', 'KYC_VERIFIED', 'CASHIER_INIT_DEPOSIT_SUCCESS'],
    underWayWithRegistration: ['INIT', 'KYC_VERIFIED', 'CASHIER_INIT_DEPOSIT_SUCCESS', 'DEPOSIT_SUCCESS'],
    paid: ['DEPOSIT_SUCCESS', 'CASHIER_TRANSFER_SUCCESS'],
  });
  // A code without a description, here 13, gives undefined and does not throw.
  expect([10, 11, 13].map(getBriteStateDescription)).toEqual(['STATE_CANCELLED', 'STATE_FAILED', undefined]);
});

/**
 * Counts complaints and keeps them out of the log. This relies on getLogger giving the rules the
 * same object as it gives here.
 */
const logged = jest.spyOn(getLogger(), 'errorOnce').mockImplementation(() => undefined);

// The end counts to the whole minute: the clock stands at 12:30:59 and an end of 12:30 is still
// on, while a start of 12:31 is not yet. Two empty dates mean no maintenance and no complaint; one
// date that is missing or unreadable also means none, but is logged once.
test.each([
  ['2026-03-01 10:00', '2026-03-01 12:30', true, 0],
  ['2026-03-01 12:31', '2026-03-01 14:00', false, 0],
  ['2026-03-01 14:00', '2026-03-01 10:00', false, 0],
  ['', '', false, 0],
  ['2026-03-01 10:00', '', false, 1],
  ['2026-03-01 10:00', 'tonight', false, 1],
])('at 12:30 UTC, maintenance from "%s" to "%s" is on: %s', (start, end, isOn, complaints) => {
  // The spy is shared by the cases, so its count has to start from zero in each.
  logged.mockClear();
  say({ startDateInUTCInfoMsg: start, endDateInUTCInfoMsg: end });
  expect(getPspMaintenanceStatus(new Date('2026-03-01T12:30:59Z'))).toBe(isOn);
  expect(logged).toHaveBeenCalledTimes(complaints);
});

// A text of "0" falls back to ten seconds just as an unreadable one does.
test.each([
  ['7', 7],
  ['abc', 10],
  ['0', 10],
])('a countdown of "%s" takes %d seconds', (registrationSecondsCount, seconds) => {
  say({ registrationSecondsCount });
  expect(getRegistrationRedirectionDelay()).toEqual({ seconds });
});

test.each([
  [true, false, 'welcome'],
  [true, true, 'postLogin'],
  [false, true, undefined],
])('the warning stands on one place: on %s, after login %s', (isOn, isAfterLogin, place) => {
  getStore().dispatch(
    setMobileAppConfig({
      feature_flags: { show_rg_warning_message: isOn, rg_warning_placement_post_login: isAfterLogin },
    }),
  );
  // Asks about both places at once, so a case also fails when the warning would stand on two.
  const places = (['welcome', 'postLogin'] as const).filter(checkShouldDisplayRgWarningMessage);
  expect(places).toEqual(place ? [place] : []);
});
