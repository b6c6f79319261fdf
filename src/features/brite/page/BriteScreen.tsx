import type { ScreenProps } from '#/core/navigation/routes';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import type { BriteModalParams } from '../rules/types';
import { BriteWebview } from './BriteWebview';

export const BriteScreen = ({ route }: ScreenProps<BriteModalParams>) => (
  <ModalLayout testID="BriteScreen-root">
    <BriteWebview {...route.params} />
  </ModalLayout>
);
