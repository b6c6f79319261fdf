import type { Bonus } from '#/api/platform-layer/bonus';
import { CURRENCY_POSITION, type CurrencyPosition, LANGUAGES_CODES, LAYOUT } from '#/constants/markets';
import { CASHIER_MODE, type CashierMode } from '#/constants/payments';
import { lookup } from '#/constants/table';
import { selectAccessToken, selectRefreshToken } from '#/core/auth/selectors';
import { BuildEnv } from '#/core/config/build-env';
import { selectAppLang, selectLegislation } from '#/core/localisation/selectors';
import { selectUserProfile } from '#/core/player/selectors';
import {
  selectPiqConfig,
  selectPiqMerchantId,
  selectStaticCurrencySeparators,
} from '#/core/remote-config/selectors';
import { selectCurrencySymbolByCurrencyCode } from '#/core/static-config/selectors';
import type { TranslationTable } from '#/core/static-config/types';
import type { RootState } from '#/core/store/store';
import { getTranslationsByKey } from '#/core/translation/i18n';
import { getImgIxUrl } from '#/core/utils/images';
import { stripHtml } from '#/ui/html/strip-html';

/** What a cashier page starts with. Fields that the app has no say in keep the value that the pages expect. */
export type CashierInitParams = ReturnType<typeof getDefaultParams>;

interface PaymentServices {
  domain?: string;
  merchantId: string;
  attributes: { labelId?: string; productId?: string };
  bonus?: {
    key: 'bonusCode';
    code?: string;
    description: string;
    imageUrl: string;
    rewardId: number | string;
    bonusId: number | string;
  };
}

/** A fresh record for each page: nothing of one player or one opening may reach the next. */
const getDefaultParams = () => ({
  lang: 'en',
  appVersion: 'x.x.x',
  parameters: {
    method: CASHIER_MODE.DEPOSIT as CashierMode,
    native: true,
    translations: undefined as TranslationTable | string | undefined,
    piq: {
      merchantId: '',
      attributes: { labelId: BuildEnv.psBoApiConfig.labelID, productId: 'casino' },
      bonus: { key: 'bonusCode', code: '', description: '', imageUrl: '', rewardId: 0, bonusId: '' },
    } as PaymentServices,
    ostrixLayer: {
      accessToken: '',
      refreshToken: '',
      license: 'curacao' as string,
      baseUrl: '',
      assetsBaseUrl: '',
      apiKey: '',
      originId: '',
      lang: '',
      market: '',
      staticConfigUrl: '',
      logger: null,
    },
    userId: '',
    balance: { amount: -1, withdrawable: -1, netDepositAmount: -1 },
    currencyOptions: {
      currency: 'EUR',
      currencySymbol: '€',
      thousandSeparator: '.',
      decimalSeparator: ',',
      precision: 2,
      currencySymbolPosition: CURRENCY_POSITION.PREFIX as CurrencyPosition,
      decimalsEnabled: false,
    },
    shouldSkipInitialViewJump: undefined as boolean | undefined,
    fallbackMethod: undefined as object | undefined,
    flows: { alternateFTD: false },
    selectLastSuccessfulAccount: true,
    selectLastSuccessfulPaymentMethod: true,
    allowedSwitchMethod: true,
    layout: LAYOUT.MOBILE,
  },
});

/** What the deposit button's page needs; nothing while there is no player. */
export function getButtonParams(state: RootState): CashierInitParams | undefined {
  const accessToken = selectAccessToken(state);
  if (!accessToken) return undefined;
  const { parameters, ...params } = getDefaultParams();
  const lang = selectAppLang(state);
  return {
    ...params,
    lang,
    appVersion: BuildEnv.appVersion,
    parameters: {
      ...parameters,
      translations: getTranslationsByKey('OstrixCashier'),
      ostrixLayer: {
        ...parameters.ostrixLayer,
        accessToken,
        refreshToken: selectRefreshToken(state) ?? '',
        license: selectLegislation(state),
      },
    },
  };
}

export interface CashierOpening {
  method: CashierMode;
  bonus?: Bonus;
  shouldSkipInitialViewJump: boolean;
  /** The payment method to fall back on, as the page that asked for the full cashier named it. */
  fallbackMethod?: object;
}

/** What the cashier needs; nothing until everything about the player and their money is known. */
export function getCashierParams(
  state: RootState,
  currency: string | undefined,
  { bonus, ...opening }: CashierOpening,
): CashierInitParams | undefined {
  const params = getButtonParams(state);
  const userId = selectUserProfile(state)?.ecrExternalID;
  const merchantId = selectPiqMerchantId(state);
  const currencySymbol = selectCurrencySymbolByCurrencyCode(state, currency);
  if (!params || !userId || !merchantId || !currency || !currencySymbol) return undefined;

  const { baseUrl, labelId, productId } = selectPiqConfig(state);
  return {
    ...params,
    parameters: {
      ...params.parameters,
      ...opening,
      userId,
      currencyOptions: {
        ...params.parameters.currencyOptions,
        ...getNumberFormat(state),
        currency,
        currencySymbol,
      },
      piq: {
        domain: baseUrl,
        merchantId,
        attributes: { labelId, productId },
        ...(bonus && { bonus: describeBonus(bonus) }),
      },
    },
  };
}

/** The operator's own separators come before the market's; what neither sets stays. */
function getNumberFormat(state: RootState) {
  const own = selectStaticCurrencySeparators(state);
  const market = lookup(LANGUAGES_CODES, selectAppLang(state).toLowerCase())?.ostrixCashier;
  const thousandSeparator = own?.thousandSeparator || market?.thousandSeparator;
  const decimalSeparator = own?.decimalSeparator || market?.decimalSeparator;
  const currencySymbolPosition = market?.currencySymbolPosition;
  return {
    ...(thousandSeparator && { thousandSeparator }),
    ...(decimalSeparator && { decimalSeparator }),
    ...(currencySymbolPosition && { currencySymbolPosition }),
  };
}

const describeBonus = ({ bonusCode, givenIds, image, snippet }: Bonus) => ({
  key: 'bonusCode' as const,
  code: bonusCode,
  description: stripHtml(snippet.content) || ' ',
  imageUrl: getImgIxUrl(image ?? ''),
  rewardId: givenIds.id,
  bonusId: givenIds.bonusId,
});

/** For the log: without the texts, and without what lets somebody in. */
export const describeParams = ({ parameters, ...params }: CashierInitParams) => {
  const { translations, ostrixLayer, balance, ...rest } = parameters;
  return { ...params, parameters: rest };
};
