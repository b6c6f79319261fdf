import { rememberLogin } from '#/api/pipeline/login';
import { addUserTags } from '#/api/player/add-user-tags';
import type { CustomFlowStep } from '#/constants/regulatory-steps';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';

/** For a step, which the player passes only when its tags are written. */
export async function markStepPassed({
  componentTags = [],
}: Pick<CustomFlowStep, 'componentTags'>): Promise<boolean> {
  const isSameLogin = rememberLogin();
  const isMarked = await addUserTags(componentTags);
  if (!isMarked && isSameLogin()) Toast.error({ title: translate('errors.somethingWentWrong') });
  return isMarked;
}
