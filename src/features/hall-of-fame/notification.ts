import { TRANSLATION_KEYS } from '#/constants/translation-keys';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { activeScreenSignal } from '#/core/navigation/active-screen';
import { selectUserProfile } from '#/core/player/selectors';
import { selectHallOfFameConfig } from '#/core/remote-config/selectors';
import { type NewHallOfFameLeader, service } from '#/core/services';
import { selectCurrencySymbolByCurrencyCode } from '#/core/static-config/selectors';
import { getState } from '#/core/store/store';
import { DEFAULT_TOAST_DURATION, TOAST_TYPES, Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { scale } from '#/ui/theme/sizes';

/** Tells the player who has just made it into the hall of fame, on the screens that leave room for it. */
export function showHallOfFameNotification(leader: NewHallOfFameLeader): void {
  const state = getState();
  const config = selectHallOfFameConfig(state);
  if (!config?.nativeScreens?.includes(activeScreenSignal.value)) return;

  const isOwn = leader.externalUserId === selectUserProfile(state)?.ecrExternalID;
  const { personalNotificationMessage, notificationMessage } = TRANSLATION_KEYS.hallOfFame;
  Toast.show({
    message: translate(isOwn ? personalNotificationMessage : notificationMessage, {
      userInitials: leader.userInitials,
      currencySymbol: selectCurrencySymbolByCurrencyCode(state, leader.highestWinCurrency) ?? '',
      amount: leader.highestWinAmount,
      gameName: gameName(leader),
      tierName: leader.tierName,
    }),
    type: TOAST_TYPES.GRADIENT,
    duration: config.notificationDuration || DEFAULT_TOAST_DURATION,
    backgroundImage: isOwn ? config.notificationBackground?.src : undefined,
    backgroundImageStyle: { position: 'absolute', bottom: scale(-47), width: '100%', height: scale(200) },
    onClose: voidFn,
  });
}

function gameName({ highestPlayedGameSlug: slug, highestPlayedGameName }: NewHallOfFameLeader) {
  const game = slug ? service('games')?.selectGameBySlug(slug) : undefined;
  return (game?.localisation && getLocalisation(game.localisation)?.name) || highestPlayedGameName;
}
