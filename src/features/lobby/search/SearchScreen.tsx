import { type ReactElement, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { dismissKeyboard } from '#/core/utils/timing';
import { useEventManagerOpenCloseModalEvents } from '#/tracking/use-modal-events';
import { withRenderDelay } from '#/ui/navigation/layouts';
import { Tabs } from '#/ui/tabs/Tabs';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { SearchInput } from './SearchInput';
import { SearchContextProvider } from './search-context';
import { SEARCH_TABS, useSearchTabs } from './search-tabs';

/** The search over the whole app, as a card above it. */
export function SearchScreen() {
  useEventManagerOpenCloseModalEvents('Search');
  const { goBack } = useNavigation();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const tabs = useSearchTabs();
  const [chosenTab, setChosenTab] = useState(0);
  const activeTab = Math.min(chosenTab, Math.max(0, tabs.length - 1));
  const { title, results } = tabs[activeTab] ?? SEARCH_TABS.allGames ?? {};

  const close = async () => {
    await dismissKeyboard();
    goBack();
  };

  return (
    <View testID="SearchScreen" style={styles.screen}>
      <Pressable
        accessibilityLabel={translate('labels.close')}
        accessibilityRole="button"
        onPress={close}
        style={[StyleSheet.absoluteFill, styles.overlay]}
      />
      <View
        style={[
          styles.card,
          {
            width: Math.min(width * 0.86, scale(400)),
            marginTop: insets.top + scale(20),
            marginBottom: insets.bottom + scale(70),
          },
        ]}
      >
        <SearchContextProvider>
          <SearchInput />
          {tabs.length > 0 && (
            <Tabs tabs={tabs} activeTab={activeTab} onChange={setChosenTab} style={styles.tabs} />
          )}
          <Divider />
          <DelayedResults key={title}>{results}</DelayedResults>
        </SearchContextProvider>
      </View>
    </View>
  );
}

/** Keeps the results out of the way while the card opens or the tab changes. */
const DelayedResults = withRenderDelay(
  ({ children }: { children?: ReactElement }) => <View style={styles.results}>{children}</View>,
  100,
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  overlay: { backgroundColor: AppColors.overlay },
  card: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.background,
  },
  tabs: { marginTop: scale(9), marginBottom: scale(8), paddingHorizontal: scale(10) },
  results: { flex: 1 },
});
