import type { GameRecord } from '#/api/platform-layer/games';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { GamesModalList } from './GamesModalList';

/** Games that another screen has chosen. */
export const GamesScreen = ({ route }: { route: { params?: { games?: GameRecord[] } } }) => (
  <ModalLayout testID="GamesScreen">
    <GamesModalList games={route.params?.games} />
  </ModalLayout>
);
