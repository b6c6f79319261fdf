import type { ComponentType, ReactNode } from 'react';
import type { BannerElement } from '#/api/platform-layer/promotions';
import { StaticContentText } from '#/features/content/entry';
import { ContentBoundary } from '#/ui/errors/ContentBoundary';
import { BannerComponentsEnum } from './content';
import {
  BannersButtonComponent,
  BannersImageListComponent,
  BannersTermsComponent,
  BannersVideoComponent,
} from './elements';

/** The ticker is missing: it belongs to the whole carousel. */
const components = new Map<string, (props: never) => ReactNode>([
  [BannerComponentsEnum.ButtonComponent, BannersButtonComponent],
  [BannerComponentsEnum.ImageListComponent, BannersImageListComponent],
  [BannerComponentsEnum.VideoComponent, BannersVideoComponent],
  [BannerComponentsEnum.TermsComponent, BannersTermsComponent],
  [BannerComponentsEnum.TextComponent, StaticContentText],
]);

interface Props {
  componentsData?: readonly BannerElement[];
  /** Further properties for all elements of a type. */
  componentProps?: Readonly<Record<string, object>>;
}

/** The elements of a slide, in their order. */
export const BannersContentParser = ({ componentsData = [], componentProps = {} }: Props) =>
  componentsData.map((element) => deserializeElement(element, componentProps));

export function deserializeElement(
  element: BannerElement,
  componentProps: Readonly<Record<string, object>> = {},
): ReactNode {
  const Drawn = components.get(element?.type) as ComponentType<object> | undefined;
  if (!Drawn) return null;
  return (
    <ContentBoundary key={String(element.id)} name={element.type}>
      <Drawn {...element} {...componentProps[element.type]} />
    </ContentBoundary>
  );
}
