import { View } from 'react-native';
import type { Promotion } from '#/api/platform-layer/promotion-choice';
import type { Banner } from '#/api/platform-layer/promotions';
import type { RegistrationStep } from '#/api/platform-layer/registration';
import { useWelcomeBannerWithFallback } from '#/api/platform-layer/use-welcome-banner';
import { useAffiliatedWelcomeOfferWithFallback } from '#/api/platform-layer/use-welcome-offer';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import type { NavigationTarget } from '#/core/navigation/routes';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { BannerComponentsEnum, chooseImage } from '#/features/home/entry';
import { withTransition } from '#/ui/animations/with-animation';
import { CardTemplate } from '#/ui/cards/CardTemplate';
import { promotionTarget } from '#/ui/cards/promotion-target';
import { stripHtml } from '#/ui/html/strip-html';
import { Skeleton } from '#/ui/skeletons/Skeleton';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const CARD_HEIGHT = scale(180);
const CARD_COLOR = AppColors.yellow;
/** Asks for no offer in particular: that of the player's affiliate may be there all the same. */
const NO_OFFER = '-1';

type Props = Pick<RegistrationStep, 'marketingContentId' | 'marketingContentType'>;

/** What the new player gets: the offer of the affiliate who sent them, else the one that the step names. */
export function VexaWelcomeOfferCard({ marketingContentId, marketingContentType }: Props) {
  const { open } = useNavigation();
  const isBanner = marketingContentType === 'BANNER';
  const id = readId(marketingContentId) ?? NO_OFFER;
  const [banner, bannerStatus] = useWelcomeBannerWithFallback(id, !isBanner);
  const [promotion, promotionStatus] = useAffiliatedWelcomeOfferWithFallback(id, isBanner);
  const { isLoading } = isBanner ? bannerStatus : promotionStatus;

  const content = isBanner ? readBanner(banner) : readPromotion(promotion);
  if (!content && !(isLoading && marketingContentId)) return null;
  return (
    <View style={{ height: CARD_HEIGHT }}>
      {withTransition(
        <Skeleton width="100%" height={CARD_HEIGHT} />,
        content && (
          <CardTemplate
            testID="VexaWelcomeOfferCard"
            backgroundColor={CARD_COLOR}
            useBackgroundColor
            cardHeight={CARD_HEIGHT}
            label={content.label}
            title={content.title}
            thumbnailProps={{
              imgSrc: content.image,
              badgeTopRight: {
                onPress: () => {
                  trackElement(ELEMENTS_CATEGORY.REGV2, ELEMENT_ID.REGV2_BTN_BANNER_INFO);
                  open(content.details);
                },
              },
            }}
          />
        ),
        !content,
      )}
    </View>
  );
}

const readId = (content: Props['marketingContentId']) => (typeof content === 'object' ? content.id : content);

interface CardContent {
  label?: string;
  title?: string;
  image?: string;
  /** Where the player reads more. */
  details: NavigationTarget;
}

function readPromotion(promotion: Promotion | undefined): CardContent | undefined {
  if (!promotion) return undefined;
  const { caption, title, image, slug, id, name } = promotion;
  return {
    label: stripHtml(caption),
    title: stripHtml(title),
    image: image?.mobile,
    details: promotionTarget(slug ?? id, name),
  };
}

/** Only the first slide counts. */
export function readBanner(banner: Banner | undefined): CardContent | undefined {
  const elements = banner?.bannerItems[0]?.items;
  if (!elements) return undefined;
  const contentsOf = (type: string) => elements.filter((one) => one.type === type).map((one) => one.content);
  const [label, title] = contentsOf(BannerComponentsEnum.TextComponent).map((text) =>
    stripHtml(String(text ?? '')),
  );
  const [images] = contentsOf(BannerComponentsEnum.ImageListComponent) as Parameters<typeof chooseImage>[0][];
  const [terms] = contentsOf(BannerComponentsEnum.TermsComponent) as ({ content?: string } | undefined)[];
  return {
    label,
    title,
    image: images && chooseImage(images),
    details: {
      screen: 'HtmlModal',
      params: { html: terms?.content ?? '', title: translate('generic.termsAndConditions') },
    },
  };
}
