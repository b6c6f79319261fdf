import { ScrollView, StyleSheet } from 'react-native';
import { EventUiModalLabel } from '#/constants/tracking';
import { useBonusPolicy, usePrivacyPolicy, useResponsibleGambling } from '#/core/static-config/hooks';
import type { StaticContentElement } from '#/core/static-config/types';
import { StaticContentParser } from '#/features/content/entry';
import { Loader } from '#/ui/loader/Loader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

/** What the operator has to tell every player, as its own pages say it. */
export const PrivacyPolicyScreen = () => (
  <PolicyPage page={usePrivacyPolicy()} trackID={EventUiModalLabel.PrivacyPolicy} />
);

export const BonusPolicyScreen = () => <PolicyPage page={useBonusPolicy()} />;

const smallPictures = { ImageBlock: { maxHeight: scale(90) } };
export const ResponsibleGamblingScreen = () => (
  <PolicyPage page={useResponsibleGambling()} componentProps={smallPictures} />
);

interface Props {
  page: { currentData?: StaticContentElement; isFetching: boolean };
  componentProps?: Record<string, object>;
  trackID?: string;
}

const PolicyPage = ({ page: { currentData, isFetching }, componentProps, trackID }: Props) => (
  <ModalLayout testID="PolicyPage-root" trackID={trackID}>
    {isFetching ? (
      <Loader />
    ) : (
      <ScrollView contentContainerStyle={styles.content}>
        {currentData && <StaticContentParser content={currentData} componentProps={componentProps} />}
      </ScrollView>
    )}
  </ModalLayout>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingVertical: scale(22) },
});
