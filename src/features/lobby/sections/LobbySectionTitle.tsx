import { StyleSheet, View } from 'react-native';
import type { LobbyGameReference } from '#/api/static-files/types';
import type { StandardLobby } from '#/constants/games';
import { useNavigation } from '#/core/navigation/use-navigation';
import type { Id } from '#/core/served/shapes';
import { translate } from '#/core/translation/i18n';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

interface Props {
  title: string;
  lobbyName: StandardLobby;
  sectionId: Id;
  gameIds: LobbyGameReference[];
  showSeeAll?: boolean;
}

export function LobbySectionTitle({ title, showSeeAll, ...section }: Props) {
  const { navigate } = useNavigation();
  return (
    <LobbySectionTitleView
      title={title}
      showSeeAll={showSeeAll}
      onSeeAllPress={() => navigate('AllSectionGamesModal', { title, ...section })}
    />
  );
}

interface ViewProps {
  title: string;
  showSeeAll?: boolean;
  onSeeAllPress: () => void;
}

function LobbySectionTitleView({ title, showSeeAll = true, onSeeAllPress }: ViewProps) {
  const seeAll = translate('labels.seeAll');
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {showSeeAll && (
        <Touchable
          accessibilityLabel={`${seeAll}: ${title}`}
          onPress={onSeeAllPress}
          style={styles.touchArea}
        >
          <View style={styles.pill}>
            <Text maxFontSizeMultiplier={1.2} style={styles.seeAll}>
              {seeAll}
            </Text>
          </View>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginTop: scale(8),
    paddingHorizontal: scale(14),
    gap: scale(10),
  },
  title: { flex: 1, fontSize: scale(18), fontWeight: '800', color: AppColors.textPrimary },
  touchArea: { minHeight: 44, justifyContent: 'center' },
  pill: {
    paddingHorizontal: scale(10),
    paddingVertical: scale(4),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: alpha(AppColors.black, 0.1),
  },
  seeAll: { fontSize: scale(16), fontWeight: '700', color: AppColors.textPrimary },
});
