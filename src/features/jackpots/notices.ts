import { findTranslationKey } from '#/constants/translation-keys';
import { getState } from '#/core/store/store';
import { selectIsOptedIn, selectIsUIVisible } from '#/core/store/thrill-tech';
import { Toast, type ToastOptions } from '#/core/toast';
import { formatCurrency } from '#/core/translation/currency';
import { translate } from '#/core/translation/i18n';
import { voidFn } from '#/core/utils/timing';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { THRILLTECH_UI_SETTINGS, type ThrillTechNotificationVariant } from './vocabulary';

interface Notice {
  variant: ThrillTechNotificationVariant;
  amount?: number;
  currencySymbol?: string;
  pot?: string;
}

/** The name of a pot; nothing for one that the app does not know. */
export function getPotName(pot: string | undefined): string {
  const key = pot && findTranslationKey('thrillTech', pot);
  return key ? translate(key) : '';
}

const NOTICES: Record<ThrillTechNotificationVariant, (notice: Notice) => ToastOptions> = {
  login: () => ({
    icon: 'Check',
    title: translate('thrillTech.optedInMessage'),
    message: translate('thrillTech.optedInSubline'),
  }),
  optIn: () => ({
    icon: 'Check',
    title: translate('thrillTech.optedInSuccess'),
    message: translate('thrillTech.optedInSubline'),
  }),
  optOut: () => ({
    icon: 'Check',
    title: translate('thrillTech.optOutSuccess'),
    message: translate('thrillTech.optOutSubline'),
  }),
  win: ({ pot }) => ({
    icon: 'Person',
    iconStyle: { borderRadius: scale(50), borderWidth: scale(2), borderColor: AppColors.white },
    title: translate('thrillTech.communityWinner'),
    message: getPotName(pot),
    backgroundImage: THRILLTECH_UI_SETTINGS.WIN_IMAGE,
    backgroundImageStyle: {
      position: 'absolute',
      top: undefined,
      bottom: scale(-45),
      width: '100%',
      height: scale(150),
    },
  }),
  unavailable: () => ({
    icon: 'Warning',
    message: selectIsOptedIn(getState())
      ? translate('thrillTech.jackpotUnavailableOptedIn')
      : translate('thrillTech.jackpotUnavailableOptedOut'),
  }),
  bonusMoney: () => ({
    icon: 'Info',
    title: translate('thrillTech.bonusMoneyNotification'),
    message: translate('thrillTech.bonusMoneyNotificationSubline'),
  }),
};

/** Tells of the jackpot; says nothing to players who may not see it. */
export function showThrillTechNotification(notice: Notice): void {
  if (!selectIsUIVisible(getState())) return;
  const { message, ...toast } = NOTICES[notice.variant](notice);
  const { amount, currencySymbol } = notice;
  const won = amount && currencySymbol ? ` ${formatCurrency(amount, currencySymbol)}` : '';
  Toast.show({
    ...toast,
    message: `${message}${won}`,
    titleStyle: { fontWeight: '600' },
    messageStyle: { fontWeight: '600' },
    // Its presence shows the close button.
    onClose: voidFn,
  });
}
