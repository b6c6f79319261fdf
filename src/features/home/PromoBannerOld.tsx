import { ScrollView, StyleSheet, View } from 'react-native';
import type { Promotion } from '#/api/platform-layer/promotion-choice';
import { useWelcomeOffer } from '#/api/platform-layer/use-welcome-offer';
import { BUTTON_MODES } from '#/constants/content';
import { followLink } from '#/core/navigation/follow-link';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useWelcomePageConfig } from '#/core/static-config/hooks';
import { translate } from '#/core/translation/i18n';
import { CtaButton } from '#/features/content/entry';
import { BrandLogo } from '#/icons/BrandLogo';
import { Touchable } from '#/ui/buttons/Touchable';
import type { TagsStyles } from '#/ui/html/html-styles';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { stripHtml } from '#/ui/html/strip-html';
import { LinearGradient } from '#/ui/layout/LinearGradient';
import { TabBarOffset } from '#/ui/navigation/TabBarOffset';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { SlideImage } from './banners/elements';

/** The welcome offer as a page of its own, where the market has no welcome banner. */
export function PromoBannerOld() {
  const [offer] = useWelcomeOffer();
  const { data: config } = useWelcomePageConfig();
  const { navigate } = useNavigation();
  const terms = offer?.terms;
  const caption = stripHtml(offer?.caption);
  const title = stripHtml(offer?.title);
  const termsTitle = translate('generic.termsAndConditions');

  return (
    <View testID="PromoBannerOld" style={styles.page}>
      <LinearGradient style={StyleSheet.absoluteFill} />
      <SlideImage src={getBackground(offer, config?.welcome_offer_video)} />
      <LinearGradient
        colors={shade}
        locations={[0.15, 0.6, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
        <BrandLogo />
        <View style={styles.texts}>
          {/* On a small screen the texts reach up to where the page is still bright. */}
          {offer && (
            <LinearGradient
              colors={textShade}
              locations={[0, 0.2, 1]}
              start={{ x: 0, y: 0 }}
              end={{ x: 0, y: 1 }}
              style={styles.textShade}
            />
          )}
          {caption ? <Text style={styles.caption}>{caption}</Text> : null}
          {title ? (
            <Text accessibilityRole="header" numberOfLines={5} adjustsFontSizeToFit style={styles.title}>
              {title}
            </Text>
          ) : null}
          {offer?.description ? (
            <RenderHTML html={offer.description} baseStyle={descriptionStyle} tagsStyles={tagsStyles} />
          ) : null}
        </View>
        <CtaButton
          type="secondary"
          title={translate('labels.signup')}
          onPress={() => followLink(getSignUpLink(offer))}
        />
        <Touchable onPress={() => navigate('LoginModal')} style={styles.link}>
          <Text style={styles.login}>{translate('generic.loginIfYouHaveAnAccount')}</Text>
        </Touchable>
        {terms?.hasTerms ? (
          <Touchable
            accessibilityRole="link"
            onPress={() => navigate('HtmlModal', { html: terms.content ?? '', title: termsTitle })}
            style={styles.link}
          >
            <Text style={styles.terms}>{termsTitle}</Text>
          </Touchable>
        ) : null}
        <TabBarOffset />
      </ScrollView>
    </View>
  );
}

/** The video has a picture that stands for it. */
function getBackground(
  offer: Promotion | undefined,
  video: { isvideoenabled?: boolean; videofallbackimgapp?: string } | undefined,
) {
  return video?.isvideoenabled ? video.videofallbackimgapp : offer?.image?.mobile || offer?.image?.desktop;
}

function getSignUpLink(offer: Promotion | undefined): string {
  const ctas = Object.values(offer?.ctas ?? {});
  return (ctas.find(({ body }) => body?.mode === BUTTON_MODES.FULL) ?? ctas[0])?.body?.link ?? '';
}

const shade = [alpha(AppColors.black, 0), alpha(AppColors.black, 0.85), AppColors.black] as const;
const textShade = [
  alpha(AppColors.black, 0),
  alpha(AppColors.black, 0.6),
  alpha(AppColors.black, 0),
] as const;
const white = { color: AppColors.white, textAlign: 'center' } as const;
const descriptionStyle = { ...white, fontSize: scale(18), lineHeight: scale(32) };
const tagsStyles: TagsStyles = {
  h2: { ...white, fontSize: scale(30), lineHeight: scale(40), fontWeight: '800' },
  p: { ...white, margin: 0, marginBottom: 0, fontSize: scale(18), lineHeight: scale(26), fontWeight: '600' },
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { flexGrow: 1, paddingHorizontal: DEFAULT_HORIZONTAL_PADDING },
  texts: { marginTop: 'auto', gap: scale(8), paddingTop: scale(48), marginBottom: scale(20) },
  textShade: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -DEFAULT_HORIZONTAL_PADDING,
    right: -DEFAULT_HORIZONTAL_PADDING,
  },
  caption: { ...white, fontSize: scale(18), lineHeight: scale(26) },
  title: { ...white, fontSize: scale(32), lineHeight: scale(38), fontWeight: '700' },
  link: { minHeight: 44, justifyContent: 'center' },
  login: { ...white, fontSize: scale(14), fontWeight: '700' },
  terms: { ...white, fontSize: scale(12), textDecorationLine: 'underline' },
});
