import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { LobbySectionConfig } from '#/api/static-files/types';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { EventBusEvents, eventBus } from '#/core/events/event-bus';
import { RootNavigation } from '#/core/navigation/root-navigation';
import { useNavigation } from '#/core/navigation/use-navigation';
import type { Id } from '#/core/served/shapes';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { afterInteractions, nextTick } from '#/core/utils/timing';
import { MyBalance } from '#/features/balance/entry';
import { withExitingAnimation } from '#/ui/animations/with-animation';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { BrandStatusBar, StatusBarOffset } from '#/ui/layout/status-bar';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { BalanceNotificationWatcher } from './balance-notice/BalanceNotificationWatcher';
import { CategoryNavigationBar } from './header/CategoryNavigationBar';
import { HeaderBar, HeaderLogo } from './header/HeaderBar';
import { HeaderSignUpButton } from './header/HeaderSignUpButton';
import { CATEGORY_BAR_HEIGHT } from './header/heights';
import { useLobbyHeaderAnimation } from './header/use-lobby-header-animation';
import { LobbyScreenSkeleton } from './LobbyScreenSkeleton';
import { PatientScrollView } from './PatientScrollView';
import { SectionListFooter } from './SectionListFooter';
import { getSectionType } from './sections/build-sections';
import { LobbySectionSelector } from './sections/LobbySectionSelector';
import type { LobbyTileSettings } from './sections/tile-settings';
import { useCasinoLobbyConfig, useShownSections } from './sections/use-casino-lobby-config';
import { useGamesJackpotTracker } from './tiles/provider-jackpots';
import { GAME_TILE_PROPORTION_COEFF } from './tiles/tile-sizes';

/** Keeps a visitor's header in place and lets it invite them to join. */
const SHOW_STICKY_BUTTON = false;
const CONTENT_TOP_OFFSET = scale(5);

export interface LobbyRouteProps {
  /** May name a section to open the lobby at. */
  route: { params?: { scrollToSectionKey?: string } };
}

interface Props extends LobbyRouteProps, LobbyTileSettings {}

/** One of the three places where games are found. */
export function LobbyScreen({ route, ...tiles }: Props) {
  const { sections, isLoading, isError, refetch } = useCasinoLobbyConfig(tiles.lobbyName);
  const shownSections = useShownSections(sections);
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isSeen = useIsFocused();
  useVisibilityNotice();

  // What is there stays, however a later request for it ends.
  if (isError && !shownSections?.length) return <LobbyError retry={refetch} />;

  const { gameTileWidth } = tiles;
  const isReady = !isLoading && Boolean(shownSections?.length);
  return (
    <View testID={`Lobby-${tiles.lobbyName}`} style={styles.screen}>
      <JackpotTracker />
      {isReady && shownSections && (
        <Lobby
          isSeen={isSeen}
          tiles={tiles}
          sections={shownSections}
          isLoading={isLoading}
          refetch={refetch}
          scrollToSectionKey={route.params?.scrollToSectionKey}
        />
      )}
      {withExitingAnimation(
        !isReady && (
          <LobbyScreenSkeleton
            tileWidth={gameTileWidth}
            tileHeight={gameTileWidth && gameTileWidth * GAME_TILE_PROPORTION_COEFF}
            isLoggedIn={isLoggedIn}
          />
        ),
        { delay: 200 },
      )}
    </View>
  );
}

const LobbyError = ({ retry }: { retry: () => void }) => (
  <ErrorScreen
    testID="LobbyError"
    title={translate('errors.somethingWentWrongTitle')}
    description={translate('errors.loadGames')}
    buttonMessage={translate('generic.tryAgain')}
    buttonAction={retry}
  />
);

/** Apart from the screen, which would be drawn anew with every answer. */
function JackpotTracker() {
  useGamesJackpotTracker();
  return null;
}

/** The hidden page of live streams runs only as long as it is of use. */
function useVisibilityNotice(): void {
  useFocusEffect(() => {
    const timer = nextTick(() => eventBus.emit(EventBusEvents.IsLobbyVisible, true));
    return () => {
      clearTimeout(timer);
      eventBus.emit(EventBusEvents.IsLobbyVisible, false);
    };
  });
}

interface LobbyProps {
  isSeen: boolean;
  /** In one, and so the same after each answer: no section is drawn anew for it. */
  tiles: LobbyTileSettings;
  sections: LobbySectionConfig[];
  isLoading: boolean;
  refetch: () => void;
  scrollToSectionKey?: string;
}

/** What changes while a game runs over the lobby is drawn when the player is back. */
const Lobby = memo(SeenLobby, (_, { isSeen }) => !isSeen);

function SeenLobby({ sections, isLoading, refetch, scrollToSectionKey, tiles }: LobbyProps) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { list, listRef, gestures, headerAnimation, headerOffset, headerHeight, fullHeaderHeight } =
    useLobbyHeaderAnimation<LobbySectionConfig>();
  const [selectedId, setSelectedId] = useState<Id>();

  /** What stays of the header covers the top of the list. */
  const coveredHeight = SHOW_STICKY_BUTTON || isLoggedIn ? fullHeaderHeight : CATEGORY_BAR_HEIGHT;
  const scrollTo = (id: Id) => {
    const index = Math.max(
      0,
      sections.findIndex((section) => section.id === id),
    );
    list.current?.scrollToIndex({ index, animated: true, viewOffset: -coveredHeight });
    setSelectedId(id);
  };
  useRequestedSection(sections, scrollToSectionKey, scrollTo);

  const isSticky = SHOW_STICKY_BUTTON && !isLoggedIn;
  return (
    <>
      <StatusBarOffset />
      <FlashList
        ref={listRef}
        {...gestures}
        data={sections}
        keyExtractor={({ id }) => id}
        getItemType={getSectionType}
        renderScrollComponent={PatientScrollView}
        renderItem={({ item, index }) => (
          <LobbySectionSelector {...tiles} section={item} index={index} isLoading={isLoading} />
        )}
        ListHeaderComponent={<View style={{ height: fullHeaderHeight + CONTENT_TOP_OFFSET }} />}
        ListFooterComponent={SectionListFooter}
        showsVerticalScrollIndicator={false}
        refreshing={false}
        onRefresh={refetch}
        progressViewOffset={fullHeaderHeight}
      />
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <StatusBarOffset />
        <Animated.View style={[{ height: headerHeight + CATEGORY_BAR_HEIGHT }, !isSticky && headerAnimation]}>
          {isLoggedIn ? (
            <MyBalance isLobby />
          ) : isSticky ? (
            <HeaderSignUpButton scrollValue={headerOffset} onLogoPress={goHome} />
          ) : (
            <HeaderBar leftIcon={<HeaderLogo />} onPress={goHome} />
          )}
          <CategoryNavigationBar
            sections={sections}
            selectedSectionId={selectedId}
            scrollHandler={scrollTo}
          />
        </Animated.View>
      </View>
      <BrandStatusBar />
      {isLoggedIn && <BalanceNotificationWatcher />}
    </>
  );
}

const goHome = () => RootNavigation.navigate('TabStack', { screen: 'HomeTab' });

/** Goes to the section that whoever opened the lobby asked for, as soon as it is in the list. */
function useRequestedSection(
  sections: LobbySectionConfig[],
  key: string | undefined,
  scrollTo: (id: Id) => void,
): void {
  const { setParams } = useNavigation();
  useFocusEffect(() => {
    const wanted = key?.toLocaleLowerCase();
    const section = wanted && sections.find(({ name }) => name.toLocaleLowerCase() === wanted);
    if (!section) return;
    setParams({ scrollToSectionKey: undefined });
    afterInteractions(() => nextTick(() => scrollTo(section.id), 100));
  });
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: AppColors.background },
});
