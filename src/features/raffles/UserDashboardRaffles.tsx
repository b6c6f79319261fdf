import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { SECTION_INSET } from '#/ui/sections/section-sizes';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import type { ListedRaffles } from './choose-raffles';
import { RafflesList } from './RafflesList';

interface Props {
  title?: string;
  childrenContent?: ListedRaffles;
}

export const UserDashboardRaffles = ({ title, childrenContent }: Props) => (
  <RafflesList
    componentRaffles={childrenContent}
    title={title || translate('raffles.title')}
    description={
      <View style={styles.description}>
        <RenderHTML html={translate('raffles.description')} baseStyle={styles.text} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  description: { marginHorizontal: SECTION_INSET, marginBottom: scale(10) },
  text: { fontSize: scale(12), lineHeight: scale(20), color: AppColors.midGray },
});
