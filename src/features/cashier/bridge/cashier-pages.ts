import { BuildEnv } from '#/core/config/build-env';
import { getHostPage } from '#/ui/outside-pages/host-page';

/** Canadian players pay on the brand's own website. */
export const getCashierPage = (countryCode: string | undefined, isQuickDeposit: boolean) =>
  getHostPage(
    `/mobileApp/cashier${isQuickDeposit ? '?type=quickDeposit' : ''}`,
    countryCode === 'CA' ? BuildEnv.appConfig.defaultBrandWebsiteUrl : undefined,
  );

export const getDepositButtonPage = () => getHostPage('/mobileApp/cashier?type=quickDepositButton');
