import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { nextTick } from '#/core/utils/timing';
import type { ExternalProviderParams } from '../external-provider/CashierExternalProviderScreen';
import type { OutsidePayment } from './page-events';

/** The page that asks still has its own dialog to draw. */
const DELAY = 200;

export const openProviderPage = (params: ExternalProviderParams) =>
  nextTick(() => RootNavigation.navigate('CashierExternalProviderModal', params), DELAY);

export function openProviderForm({ html, formName, txId }: OutsidePayment & { html: string }): void {
  if (formName) {
    openProviderPage({ source: { html }, formName, txId });
    return;
  }
  // The page holds the payment itself.
  const cause = { message: 'html without formName', txId };
  getLogger().error(new AppError('formName missed in payload', 'CashierError', cause));
}
