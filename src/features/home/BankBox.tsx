import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { BannerElement } from '#/api/platform-layer/promotions';

interface Props {
  /** Of the slide whose texts the box shows. */
  elements: readonly BannerElement[];
}

const LoadedBox = lazy(async () => {
  const { BriteBox, getHeadings } = await import('#/features/brite/entry');
  return { default: ({ elements }: Props) => <BriteBox {...getHeadings(elements)} /> };
});

/** The way in through a bank, in a slide. Its code is loaded only in markets that have it. */
export const BankBox = ({ elements }: Props) => (
  <View style={{ zIndex: 5 }}>
    <Suspense fallback={null}>
      <LoadedBox elements={elements} />
    </Suspense>
  </View>
);
