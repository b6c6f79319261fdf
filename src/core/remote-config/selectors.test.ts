import { setAccessToken } from '#/core/auth/slice';
import { getStore } from '#/core/store/store';
import { givenAnswers } from '#/core/store/test-support';
import {
  selectHeaderLogos,
  selectIsConfigReady,
  selectIsFeatureEnabledByMarketOrLegislation,
  selectIsFeatureEnabledForMarket,
  selectMinLimitValues,
  selectMultiLanguageSupport,
  selectPiqMerchantId,
  selectSideBarConfigByLangAndAuth,
  selectVerificationCodeExpiryMs,
  selectVerificationCodeLength,
} from './selectors';
import type { FeatureSwitch } from './types';
import { getVerificationMethod } from './verification-method';

const inFinland = { market: 'fi', license: 'finland' } as const;

test('the configuration is ready when both its language and that of the app are known', async () => {
  expect(selectIsConfigReady(await givenAnswers({ staticConfig: { lang: 'fi' } }))).toBe(false);
  expect(
    selectIsConfigReady(await givenAnswers({ localisation: inFinland, staticConfig: { lang: '' } })),
  ).toBe(false);
  expect(
    selectIsConfigReady(await givenAnswers({ localisation: inFinland, staticConfig: { lang: 'fi' } })),
  ).toBe(true);
});

test.each<[FeatureSwitch, boolean]>([
  [{ enabled: '1' }, true],
  [{ enabled: 'TRUE' }, false],
  [{ enabled: 2 }, false],
  [{}, false],
  [{ enabled: true, markets: { fi: { enabled: null } } }, true],
  [{ enabled: true, markets: { fi: { enabled: 0 } } }, false],
  [{ enabled: false, markets: { fi: { enabled: 'true' }, en: { enabled: false } } }, true],
])('the switch %j is on: %s', async (locationCheck, isOn) => {
  const state = await givenAnswers({
    localisation: inFinland,
    staticConfig: { features: { locationCheck }, featuresByLegislation: { locationCheck: ['finland'] } },
  });
  expect(selectIsFeatureEnabledForMarket(state, 'locationCheck')).toBe(isOn);
  expect(selectIsFeatureEnabledByMarketOrLegislation(state, 'locationCheck')).toBe(true);
  expect(selectIsFeatureEnabledByMarketOrLegislation(state, 'tncAckModal')).toBe(false);
});

test('the side bar follows the login state and the language', async () => {
  const sideBar = {
    default: {
      mobile: {
        top: { loggedIn: ['casino', { key: 'vipclub', allowedLang: ['fi'] }] },
        bottom: { loggedOut: ['login'] },
      },
    },
  };
  const answers = { staticConfig: { region: { sideBar } } };
  expect(selectSideBarConfigByLangAndAuth(await givenAnswers(answers))).toEqual({ bottom: ['login'] });

  getStore().dispatch(setAccessToken('token'));
  expect(selectSideBarConfigByLangAndAuth(await givenAnswers(answers))).toEqual({ top: ['casino'] });
  const finnish = await givenAnswers({ ...answers, localisation: inFinland });
  expect(selectSideBarConfigByLangAndAuth(finnish)).toEqual({ top: ['casino', 'vipclub'] });
  expect(selectSideBarConfigByLangAndAuth({ ...finnish })).toBe(selectSideBarConfigByLangAndAuth(finnish));
});

test('missing settings have defaults, and zero is a setting where it can be one', async () => {
  const state = await givenAnswers({
    localisation: inFinland,
    staticConfig: {
      paymentIq: { merchantId: { fi: '', default: '100' } },
      authFlows: { default: { accountVerification: { codeLength: 0, codeValidityInMilliseconds: 0 } } },
    },
  });
  expect(selectPiqMerchantId(state)).toBe('100');
  expect(selectVerificationCodeLength(state)).toBe(4);
  expect(selectVerificationCodeExpiryMs(state)).toBe(0);
  expect(selectMinLimitValues(state).minLossLimit).toBe(10);
  expect(selectHeaderLogos(state)).toBe(selectHeaderLogos({ ...state }));
  expect(selectMultiLanguageSupport(state)).toBe(false);
  expect(selectMultiLanguageSupport(await givenAnswers({ localisation: { market: 'fr-ca' } }))).toBe(true);
});

test('players from after the start of verification confirm their contact', () => {
  const start = new Date('2025-01-01T00:00').getTime();
  const methodFor = (createdTime: number, enableDate: string, enabled = true) =>
    getVerificationMethod({
      verificationConfig: { enabled, enableDate, method: 'emailOrSms' },
      userProfile: { createdTime },
    });
  expect(methodFor(start, '2025-01-01 00:00')).toBeNull();
  expect(methodFor(start + 1, '2025-01-01 00:00')).toBe('emailOrSms');
  expect(methodFor(1, '2025-01-01')).toBe('emailOrSms');
  expect(methodFor(start + 1, '', false)).toBeNull();
});
