import { useIsLoggedIn } from '#/api/platform-layer/argument';
import { scale } from '#/ui/theme/sizes';
import { RafflesList } from './RafflesList';

interface Props {
  /** Ids, as numbers or as texts. */
  meta?: unknown;
  type?: unknown;
}

/** The raffles that a promotion's page is about. */
export function PromoRaffle({ meta, type }: Props) {
  const isLoggedIn = useIsLoggedIn();
  if (!isLoggedIn || type !== 'LIST_FIELD_COMPONENT' || !Array.isArray(meta) || !meta.length) return null;
  return (
    <RafflesList
      componentRaffles={{ items: meta.map((id) => ({ id: String(id) })) }}
      hideReadMoreComponents
      containerStyle={{ minHeight: scale(300) }}
    />
  );
}
