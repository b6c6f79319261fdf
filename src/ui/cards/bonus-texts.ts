import type { Bonus } from '#/api/platform-layer/bonus';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { translate } from '#/core/translation/i18n';
import { normalizeString } from '#/core/utils/strings';
import { stripHtml } from '#/ui/html/strip-html';

/** What a bonus is called wherever it is shown, and its terms if it has any. */
export const getBonusTexts = ({ name = '', snippet }: Bonus) => ({
  label: stripHtml(snippet.header),
  title: snippet.content ? stripHtml(snippet.content) : normalizeString(name),
  terms: snippet.hasTerms && snippet.terms ? snippet.terms : undefined,
});

export const showBonusTerms = (html: string) =>
  RootNavigation.navigate('HtmlModal', { html, title: translate('generic.termsAndConditions') });
