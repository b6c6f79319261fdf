import { DEFAULT_ANIMATION_DURATION } from '#/constants/animations';
import { selectIsGameRunning } from '#/core/app-slice/selectors';
import { useNavigation } from '#/core/navigation/use-navigation';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { nextTick } from '#/core/utils/timing';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { OptInModal } from './OptInModal';
import { useThrillTech } from './use-thrill-tech';
import { ThrillTechOptInCTAVariant } from './vocabulary';

const LOOKS: Record<ThrillTechOptInCTAVariant, ButtonProps & { iconSize?: number }> = {
  widget: { color: 'accent' },
  tnc: { color: 'accent', containerStyle: { marginHorizontal: scale(11) } },
  winnersFeed: {
    color: 'secondary',
    size: 'sm',
    titleStyle: { fontSize: scale(13) },
    iconSize: scale(18),
  },
};

/** Leads to where a player joins the jackpot or changes the stake. */
export function OptInModalDisplayCTA({ variant }: { variant: ThrillTechOptInCTAVariant }) {
  const { isOptedIn, isConnected } = useThrillTech();
  const { goBack } = useNavigation();
  const isGameRunning = useAppSelector(selectIsGameRunning);
  const { iconSize, ...look } = LOOKS[variant];

  function open(): void {
    if (variant !== ThrillTechOptInCTAVariant.TNC) {
      nextTick(OptInModal.show);
      return;
    }
    goBack();
    // The game has a drawer with the same choices.
    if (!isGameRunning) nextTick(OptInModal.show, DEFAULT_ANIMATION_DURATION);
  }

  return (
    <Button
      {...look}
      title={isOptedIn ? translate('thrillTech.optedIn') : translate('thrillTech.optIn')}
      icon={
        isOptedIn ? (
          <BrandIcon
            name="Check"
            size={iconSize}
            color={isConnected ? AppColors.textPrimary : AppColors.disabledBtnTitle}
          />
        ) : undefined
      }
      disabled={!isConnected}
      onPress={open}
    />
  );
}
