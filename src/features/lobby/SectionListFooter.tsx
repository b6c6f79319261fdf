import { View } from 'react-native';
import { LEGISLATIONS } from '#/constants/legislations';
import { selectLegislation } from '#/core/localisation/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { Footer } from '#/features/footer/entry';
import { TabBarOffset } from '#/ui/navigation/TabBarOffset';

/** Ontario wants the operator's footer here; elsewhere the last section only has to clear the tab bar. */
export const SectionListFooter = () =>
  useAppSelector(selectLegislation) === LEGISLATIONS.ONTARIO ? (
    <Footer />
  ) : (
    <View style={{ paddingBottom: 10 }}>
      <TabBarOffset />
    </View>
  );
