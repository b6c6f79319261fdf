import { useNavigation } from '#/core/navigation/use-navigation';
import { service } from '#/core/services';

/** Goes to what a link of the operator's content stands for; one that leads out has opened by itself. */
export function useFollowLink() {
  const { navigate } = useNavigation();
  return (link: string): void => {
    const target = service('links')?.detectActionByLink(link);
    if (target) navigate(target.screen, target.params);
  };
}
