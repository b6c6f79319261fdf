import { OSTRIXLAYER_COMPONENT_BLOCKS as BLOCKS } from '#/constants/content';
import { getLogger } from '#/core/logger/logger';
import type { FooterBlock } from '#/core/static-config/types';
import { FooterCertificates } from './certificates';
import { FooterDisclaimer } from './FooterDisclaimer';
import { FooterLinks } from './FooterLinks';
import {
  FooterGameProviders,
  FooterGameReviewSite,
  FooterPaymentIcons,
  FooterSocialLinks,
} from './picture-blocks';

export const entriesOf = ({ items }: Pick<FooterBlock, 'items'>) => (Array.isArray(items) ? items : []);

/** One block of the footer. */
export function FooterParser(block: FooterBlock) {
  const { type, items, items_per_row: itemsPerRow } = block;
  const entries = entriesOf(block);
  switch (type) {
    case BLOCKS.FOOTER_CERTIFICATES:
      return <FooterCertificates certificates={entries} itemsPerRow={itemsPerRow} />;
    case BLOCKS.FOOTER_LOGO_SECTION:
      return typeof items === 'object' && 'logo_mobile' in items && <FooterGameReviewSite {...items} />;
    case BLOCKS.FOOTER_PAYMENT_PROVIDERS:
      return <FooterPaymentIcons paymentProviders={entries} itemsPerRow={itemsPerRow} />;
    case BLOCKS.FOOTER_SOCIAL_MEDIA:
      return <FooterSocialLinks socialLinks={entries} itemsPerRow={itemsPerRow} />;
    case BLOCKS.FOOTER_TOP_SECTION:
      return <FooterLinks sections={entries} />;
    case BLOCKS.FOOTER_GAME_PROVIDERS:
      return <FooterGameProviders gameProviders={entries} itemsPerRow={itemsPerRow} />;
    case BLOCKS.FOOTER_DISCLAIMER:
      return <FooterDisclaimer text={items} />;
    default:
      getLogger().warnOnce(`[FooterParser] - Unsupported type: ${type}`);
      return null;
  }
}
