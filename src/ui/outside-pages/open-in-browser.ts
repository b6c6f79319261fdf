import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { leaveApp } from '#/core/navigation/leave-app';

/** For links that lead away from the page inside the app. */
export async function openInBrowser(url: string): Promise<void> {
  if (!/^(https?|mailto|tel):/i.test(url)) return;
  try {
    await leaveApp(url);
  } catch (failure) {
    getLogger().error(new AppError('Could not open a link of a page', 'LinkingError', failure));
  }
}
