import { OSTRIXLAYER_COMPONENT_BLOCKS as BLOCKS } from '#/constants/content';
import { getLogger } from '#/core/logger/logger';
import type { FooterBlock, FooterItem } from '#/core/static-config/types';
import { FooterCertificatesLegacy } from './certificates';
import { FooterDisclaimer } from './FooterDisclaimer';
import { FooterLinksLegacy } from './FooterLinksLegacy';
import { entriesOf } from './FooterParser';
import { FooterGameProviders, FooterPaymentIcons, FooterSocialLinks } from './picture-blocks';

/** One block of a footer file of the older kind. */
export function FooterParserLegacy(block: FooterBlock) {
  const { type, items, items_per_row: itemsPerRow } = block;
  const entries = entriesOf(block);
  switch (type) {
    case BLOCKS.FOOTER_CERTIFICATES:
      return <FooterCertificatesLegacy certificates={entries} />;
    case BLOCKS.FOOTER_SOCIAL_MEDIA:
      return <FooterSocialLinks socialLinks={entries} />;
    case BLOCKS.FOOTER_GAME_PROVIDERS:
      return <FooterGameProviders gameProviders={entries} />;
    case BLOCKS.FOOTER_PAYMENT_PROVIDERS:
      return <FooterPaymentIcons paymentProviders={entries} itemsPerRow={itemsPerRow} />;
    case BLOCKS.FOOTER_LINKS:
      return <Links entries={entries} />;
    case BLOCKS.FOOTER_DISCLAIMER:
      return <FooterDisclaimer text={items} />;
    case BLOCKS.FOOTER_TOP_SECTION:
      return (
        <>
          <Links entries={entries} />
          <FooterGameProviders
            gameProviders={partOf(entries, BLOCKS.FOOTER_GAME_PROVIDERS)}
            itemsPerRow={itemsPerRow}
          />
          <FooterPaymentIcons
            paymentProviders={partOf(entries, BLOCKS.FOOTER_PAYMENT_PROVIDERS)}
            itemsPerRow={itemsPerRow}
          />
        </>
      );
    default:
      getLogger().warnOnce(`[FooterParserLegacy] - Unsupported type: ${type}`);
      return null;
  }
}

const partOf = (entries: FooterItem[], type: string) =>
  entries.find((part) => part.type === type)?.items ?? [];

const Links = ({ entries }: { entries: FooterItem[] }) => (
  <FooterLinksLegacy
    generalLinks={partOf(entries, BLOCKS.FOOTER_GENERAL_LINKS)}
    usefulLinks={partOf(entries, BLOCKS.FOOTER_USEFUL_LINKS)}
  />
);
