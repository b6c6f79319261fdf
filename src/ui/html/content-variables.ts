import { OSTRIX_LAYER_CONTENT_VARIABLES } from '#/constants/app';
import { useFeatureFlags } from '#/core/app-slice/feature-flags';
import { translateServed } from '#/core/translation/i18n';

const unchanged = (text: string) => text;

const replaceAll = (text: string) =>
  Object.entries(OSTRIX_LAYER_CONTENT_VARIABLES).reduce(
    (rest, [placeholder, key]) => rest.replaceAll(placeholder, () => translateServed(key)),
    text,
  );

/** How the brand's placeholders in the operator's texts are filled in. */
export const useReplaceContentVariables = () =>
  useFeatureFlags()?.replace_content_variables ? replaceAll : unchanged;
