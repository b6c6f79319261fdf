import { use, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import type { Promotion } from '#/api/platform-layer/promotion-choice';
import type { StaticContentElement } from '#/core/static-config/types';
import { translate } from '#/core/translation/i18n';
import {
  DropdownPanelHtml,
  FloatingBannerContext,
  FloatingBannerContextProvider,
  StaticContentParser,
} from '#/features/content/entry';
import { stripHtml } from '#/ui/html/strip-html';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const BANNER_HEIGHT = scale(210);

const text = { fontSize: scale(14.5), fontWeight: '600' } as const;
const tagsStyles = {
  p: { ...text, lineHeight: scale(21.5), marginBottom: scale(12) },
  li: { ...text, lineHeight: scale(19), marginBottom: scale(8) },
  ol: { marginBottom: scale(8) },
};
const componentProps = { Text: { tagsStyles } };

interface Props {
  promotion: Promotion;
  body: StaticContentElement;
}

export const PromotionPage = (props: Props) => (
  <FloatingBannerContextProvider>
    <PageContent {...props} />
    <FloatingBannerContainer />
  </FloatingBannerContextProvider>
);

function PageContent({ promotion: { title, image, terms }, body }: Props) {
  const hasFloatingBanner = Boolean(use(FloatingBannerContext).content);
  return (
    <ScrollView testID="PromotionScreen-root" style={styles.page}>
      <PromotionBanner imageSrc={image?.mobile || image?.desktop} />
      <View style={[styles.content, hasFloatingBanner && styles.aboveBanner]}>
        <Text accessibilityRole="header" style={styles.title}>
          {stripHtml(title)}
        </Text>
        <StaticContentParser content={body} componentProps={componentProps} />
        {terms?.hasTerms === true && (
          <DropdownPanelHtml title={translate('generic.termsAndConditions')} body={terms.content ?? ''} />
        )}
      </View>
    </ScrollView>
  );
}

function PromotionBanner({ imageSrc }: { imageSrc?: string }) {
  const { width } = useSafeAreaFrame();
  return (
    <View style={styles.banner}>
      <ImgIx
        aria-hidden
        src={imageSrc}
        width={width}
        height={BANNER_HEIGHT}
        resizeMode="cover"
        thumbnailCoeff={0.1}
      />
    </View>
  );
}

/** Shows what the page's content has put into the slot. */
function FloatingBannerContainer() {
  const { content, setContent } = use(FloatingBannerContext);
  useEffect(() => () => setContent(null), [setContent]);
  return <View style={styles.floating}>{content}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  banner: { height: BANNER_HEIGHT, backgroundColor: AppColors.skeletonBackground },
  content: { padding: DEFAULT_HORIZONTAL_PADDING },
  aboveBanner: { marginBottom: scale(100) },
  title: {
    marginBottom: scale(12),
    fontSize: scale(22),
    lineHeight: scale(27),
    fontWeight: '900',
    color: AppColors.textPrimary,
  },
  floating: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 10, pointerEvents: 'box-none' },
});
