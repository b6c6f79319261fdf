import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useWelcomeOffer } from '#/api/platform-layer/use-welcome-offer';
import { GAME_THMB_SECTION } from '#/constants/games';
import { setInitialRedirect } from '#/core/app-slice/slice';
import { selectIsLoggedIn } from '#/core/auth/selectors';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { stripHtml } from '#/ui/html/strip-html';
import { FlatLinearGradient } from '#/ui/layout/LinearGradient';
import { ModalHeader } from '#/ui/modals/ModalHeader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { describeGame, isLiveStream, type TileGame } from '../tiles/describe-game';
import { GameTile } from '../tiles/GameTile';
import { gameScreenTarget } from '../tiles/open-game';
import { GAME_TILE_PROPORTION_COEFF } from '../tiles/tile-sizes';

const TILE_WIDTH_COEFF = 0.55;
const LIVE_STREAM_TILE_WIDTH_COEFF = 0.85;
const LIVE_STREAM_TILE_HEIGHT_COEFF = 0.5;

interface Preview {
  game: TileGame;
  lobbyName?: string;
}

/** What a visitor sees of a game before they join, log in or try it. A link may name a game that is gone. */
export function GamePreviewScreen({ route }: { route: { params?: Partial<Preview> } }) {
  const { game, lobbyName } = route.params ?? {};
  return game ? <GamePreview game={game} lobbyName={lobbyName} /> : <ErrorScreen />;
}

function GamePreview({ game, lobbyName }: Preview) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const { navigate, open } = useNavigation();
  useRedirectToGame(game, lobbyName);

  const { name, isLive } = describeGame(game);
  const target = gameScreenTarget(game, lobbyName);
  return (
    <ModalLayout testID="GamePreviewScreen-root">
      <ModalHeader title={name} />
      <View style={styles.screen}>
        <FlatLinearGradient style={StyleSheet.absoluteFill} />
        <ScrollView contentContainerStyle={styles.content}>
          <GameTile
            game={game}
            {...useTileSize(game)}
            isTouchable={false}
            showProviderName={false}
            style={styles.tile}
            meta={{ source: GAME_THMB_SECTION.LANDER_GAME_PREVIEW, index: -1 }}
          />
          <View style={styles.column}>
            <WelcomeOffer onPress={() => navigate('RegistrationModal')} />
            {!isLive && (
              <Button
                type="outline"
                title={translate('generic.playForFun')}
                onPress={() => open(target)}
                buttonStyle={styles.playForFun}
                titleStyle={styles.light}
              />
            )}
            {!isLoggedIn && (
              <Button
                type="clear"
                size="sm"
                title={translate('generic.loginIfYouHaveAnAccount')}
                onPress={() => navigate('LoginModal')}
                titleStyle={styles.light}
                titleProps={twoLines}
              />
            )}
          </View>
        </ScrollView>
      </View>
    </ModalLayout>
  );
}

/** A login or registration that starts here ends in the game; going back forgets it. */
function useRedirectToGame(game: TileGame, lobbyName: string | undefined): void {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  useEffect(() => {
    dispatch(setInitialRedirect(gameScreenTarget(game, lobbyName)));
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      if (action.type === 'GO_BACK') dispatch(setInitialRedirect(null));
    });
  }, [dispatch, navigation, game, lobbyName]);
}

/** By the phone's shorter side, so that turning it changes nothing. */
function useTileSize(game: TileGame) {
  const frame = useSafeAreaFrame();
  const portraitWidth = Math.min(frame.width, frame.height);
  const width = portraitWidth * TILE_WIDTH_COEFF;
  return isLiveStream(game)
    ? {
        width: portraitWidth * LIVE_STREAM_TILE_WIDTH_COEFF,
        height: portraitWidth * LIVE_STREAM_TILE_HEIGHT_COEFF,
      }
    : { width, height: width * GAME_TILE_PROPORTION_COEFF };
}

function WelcomeOffer({ onPress }: { onPress: () => void }) {
  const [offer] = useWelcomeOffer();
  const title = stripHtml(offer?.title);
  return (
    <View style={styles.offer}>
      {title ? (
        <Text accessibilityRole="header" style={styles.offerTitle}>
          {title}
        </Text>
      ) : null}
      <Button
        color="accent"
        title={translate('generic.getBonusAndPlayForReal')}
        titleProps={twoLines}
        onPress={onPress}
        buttonStyle={styles.wide}
      />
    </View>
  );
}

const twoLines = { numberOfLines: 2 };
const faintWhite = alpha(AppColors.white, 0.1);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center' },
  tile: { marginVertical: scale(20) },
  column: { width: '85%', minWidth: scale(250), marginTop: scale(5), paddingBottom: scale(25) },
  offer: {
    alignItems: 'center',
    gap: scale(14),
    marginBottom: scale(25),
    padding: scale(20),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: faintWhite,
  },
  offerTitle: {
    fontSize: scale(15),
    fontWeight: '500',
    textAlign: 'center',
    color: AppColors.textSecondary,
  },
  wide: { width: '100%', paddingVertical: scale(8) },
  playForFun: { marginBottom: scale(25), borderColor: AppColors.white, backgroundColor: faintWhite },
  light: { color: AppColors.white },
});
