import { selectBrandDomain } from '#/core/static-config/selectors';
import { getState } from '#/core/store/store';

/** What code outside the store needs cheaply; every log record carries it. */
export const appContext = {
  /** As last asked of the app service; empty until then. */
  brandDomain: '',
  /** The back-office id of the last known player; a logout leaves it. */
  userFootprint: '',
};

const appService = {
  get brandDomain(): string {
    appContext.brandDomain = selectBrandDomain(getState());
    return appContext.brandDomain;
  },
};

export const App = { instance: () => appService };
/** @public */
export const appInstance = App.instance;
