import { ScrollView, StyleSheet } from 'react-native';
import { EventUiModalLabel } from '#/constants/tracking';
import {
  useBonusPolicy,
  usePrivacyPolicy,
  useResponsibleGambling,
  useSeoPage,
} from '#/core/static-config/hooks';
import type { SeoPage, StaticContentTree } from '#/core/static-config/types';
import { translate } from '#/core/translation/i18n';
import { SeoContentParser, StaticContentParser } from '#/features/content/entry';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

/** What the operator has to tell every player, as its own pages say it. */
export const PrivacyPolicyScreen = () => (
  <PolicyPage
    page={usePrivacyPolicy()}
    seoPage={useSeoPage('privacy-policy')}
    trackID={EventUiModalLabel.PrivacyPolicy}
  />
);

export const BonusPolicyScreen = () => (
  <PolicyPage page={useBonusPolicy()} seoPage={useSeoPage('bonus-policy')} />
);

const smallPictures = { ImageBlock: { maxHeight: scale(90) } };
export const ResponsibleGamblingScreen = () => (
  <PolicyPage
    page={useResponsibleGambling()}
    seoPage={useSeoPage('responsible-gambling')}
    componentProps={smallPictures}
  />
);

interface Page<Content> {
  currentData?: Content;
  isFetching: boolean;
  isError: boolean;
  refetch: () => void;
}

interface Props {
  /** The operator publishes a page in one of two forms: the other one is not asked for. */
  page: Page<StaticContentTree>;
  seoPage: Page<SeoPage>;
  componentProps?: Record<string, object>;
  trackID?: string;
}

const PolicyPage = ({ page, seoPage, componentProps, trackID }: Props) => (
  <ModalLayout testID="PolicyPage-root" trackID={trackID}>
    {page.isFetching || seoPage.isFetching ? (
      <Loader />
    ) : page.isError || seoPage.isError ? (
      <ErrorScreen
        buttonMessage={translate('generic.tryAgain')}
        buttonAction={page.isError ? page.refetch : seoPage.refetch}
      />
    ) : (
      <ScrollView contentContainerStyle={[styles.content, page.currentData && styles.inset]}>
        {page.currentData && (
          <StaticContentParser content={page.currentData} componentProps={componentProps} />
        )}
        <SeoContentParser content={seoPage.currentData} />
      </ScrollView>
    )}
  </ModalLayout>
);

const styles = StyleSheet.create({
  content: { paddingVertical: scale(22) },
  inset: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
});
