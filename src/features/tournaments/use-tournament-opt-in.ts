import { useLocale } from '#/api/platform-layer/argument';
import { gamificationApi, useTournamentOptInMutation } from '#/api/platform-layer/gamification';
import type { Tournament } from '#/api/platform-layer/gamification-records';
import { useCallOnce } from '#/api/platform-layer/use-call-once';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';
import { useAppDispatch } from '#/core/store/hooks';
import { Toast } from '#/core/toast';
import { translate } from '#/core/translation/i18n';
import { SuccessPopup } from '#/ui/modals/SuccessPopup';
import { hasStarted } from './rules';

/** Joins a tournament and tells the player how that went. */
export function useTournamentOptIn(tournament: Tournament) {
  const { id: tournamentId, name } = tournament;
  const locale = useLocale();
  const dispatch = useAppDispatch();
  const [sendOptIn] = useTournamentOptInMutation();

  const [join, { isLoading }] = useCallOnce(async (isInDoubt) => {
    const { error } = await sendOptIn({ ...locale, tournamentId, isInDoubt });
    if (error) {
      const message = '[Tournaments]: Failed to opt-in tournament';
      getLogger().error(new AppError(message, 'TournamentOptInError', error));
    } else {
      // Until the new list is there no button must offer to join once more.
      dispatch(
        gamificationApi.util.updateQueryData('getTournaments', locale, (tournaments) => {
          const joined = tournaments.find(({ id }) => id === tournamentId);
          if (joined) joined.hasOptedIn = true;
        }),
      );
    }
    return { error };
  });

  async function tournamentOptIn(): Promise<void> {
    if (tournament.hasOptedIn) return;
    const outcome = await join();
    if (outcome === 'done') {
      const key = hasStarted(tournament) ? 'tournaments.joinLiveSuccess' : 'tournaments.joinSuccess';
      SuccessPopup.show({ successText: translate(key) });
    } else if (outcome) {
      const message =
        outcome === 'unknown'
          ? translate('errors.optInOutcomeUnknown', { name })
          : translate('snackbar.error');
      Toast.error({ message });
    }
  }
  return { tournamentOptIn, isOptInLoading: isLoading };
}
