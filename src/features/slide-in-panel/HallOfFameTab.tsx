import { useHallOfFame } from '#/api/platform-layer/use-gamification';
import { getLocalisation } from '#/core/localisation/get-localisation';
import { HallOfFameWidget, HallOfFameWidgetVariant } from '#/features/hall-of-fame/entry';
import { chooseActive, type SteppingProps } from './choose-active';
import { SlideInPanelToggler } from './SlideInPanelToggler';

export function HallOfFameTab({ activeWidgetIndex, setActiveWidgetIndex }: SteppingProps) {
  const { currentData, fulfilledTimeStamp } = useHallOfFame();
  const { active, index, shown } = chooseActive(currentData, fulfilledTimeStamp, activeWidgetIndex);
  const names = active.map(({ localisation = {} }) => getLocalisation(localisation)?.name ?? '');
  return (
    <HallOfFameWidget
      hallOfFame={shown}
      variant={HallOfFameWidgetVariant.Game}
      title={<SlideInPanelToggler names={names} index={index} onChange={setActiveWidgetIndex} />}
    />
  );
}
