import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { onEveryMount } from '#/api/platform-layer/argument';
import { useGetAllTimeHighsQuery } from '#/api/platform-layer/gamification';
import { translate } from '#/core/translation/i18n';
import { AllTimeHighsCard } from '#/features/all-time-highs/entry';
import { Diamond } from '#/icons/pictures';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { CARD_WIDTH, SlideInPanelList } from './SlideInPanelList';

export function AllTimeHighsTab() {
  // The game beneath may just have made one.
  const { currentData: highs, isFetching } = useGetAllTimeHighsQuery(undefined, onEveryMount);
  if (!highs) return <NotKnown isFetching={isFetching} />;
  if (!highs.length) return <NoHighsYet />;
  return (
    <SlideInPanelList
      data={highs}
      renderItem={(allTimeHigh, index) => (
        <AllTimeHighsCard allTimeHigh={allTimeHigh} width={CARD_WIDTH} index={index} />
      )}
    />
  );
}

const NotKnown = ({ isFetching }: { isFetching: boolean }) => (
  <View style={styles.placeholder}>
    {isFetching ? (
      <Loader color={AppColors.white} />
    ) : (
      <Text style={styles.description}>{translate('errors.somethingWentWrong')}</Text>
    )}
  </View>
);

const NoHighsYet = () => (
  <View style={styles.placeholder}>
    <SvgXml xml={Diamond} width={scale(80)} height={scale(80)} />
    <Text accessibilityRole="header" style={styles.title}>
      {translate('slideInPanel.athPlaceholderTitle')}
    </Text>
    <Text style={styles.description}>{translate('slideInPanel.athPlaceholderDescription')}</Text>
  </View>
);

const styles = StyleSheet.create({
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(7),
    width: scale(290),
    height: '90%',
    paddingHorizontal: scale(15),
  },
  title: { fontSize: scale(22), lineHeight: scale(28), textAlign: 'center', color: AppColors.white },
  description: { fontSize: scale(15), lineHeight: scale(20), textAlign: 'center', color: AppColors.white },
});
