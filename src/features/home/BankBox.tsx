import { View } from 'react-native';
import type { BannerElement } from '#/api/platform-layer/promotions';
import { lazyScreen } from '#/ui/navigation/lazy-screen';

interface Texts {
  /** Of the slide whose texts the box shows. */
  elements: readonly BannerElement[];
}

const LoadedBox = lazyScreen(async () => {
  const { BriteBox, getHeadings } = await import('#/features/brite/entry');
  return ({ elements }: Texts) => <BriteBox {...getHeadings(elements)} />;
}, null);

/** The way in through a bank, in a slide. Its code is loaded only in markets that have it. */
export const BankBox = ({ elements, onUse }: Texts & { onUse?: () => void }) => (
  // A swipe does not end here: the carousel takes it.
  <View onTouchEnd={onUse} style={{ zIndex: 5 }}>
    <LoadedBox elements={elements} />
  </View>
);
