import { BuildEnv } from '#/core/config/build-env';

export type OperatorPage = ReturnType<typeof getOperatorPage>;

/** A page of the operator's own, whose host wants to know where it is opened from. */
export const getOperatorPage = (base: string, path: string) => ({
  uri: `${base}${path}`,
  origin: new URL(base).origin,
  headers: { Referer: base, Origin: base },
});

/** Canadian players pay on the brand's own website. */
export const getCashierPage = (countryCode: string | undefined, isQuickDeposit: boolean) =>
  getOperatorPage(
    countryCode === 'CA' ? BuildEnv.appConfig.defaultBrandWebsiteUrl : BuildEnv.appConfig.host,
    `/mobileApp/cashier${isQuickDeposit ? '?type=quickDeposit' : ''}`,
  );

export const getDepositButtonPage = () =>
  getOperatorPage(BuildEnv.appConfig.host, '/mobileApp/cashier?type=quickDepositButton');
