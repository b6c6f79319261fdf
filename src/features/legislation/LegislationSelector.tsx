import type { ReactNode } from 'react';
import type { Legislation } from '#/constants/legislations';
import { selectLegislation } from '#/core/localisation/selectors';
import { useAppSelector } from '#/core/store/hooks';

interface Props {
  legislationsList?: readonly Legislation[];
  children: ReactNode;
}

/** Shows its content only to players under one of the licences. */
export function LegislationSelector({ legislationsList = [], children }: Props) {
  const legislation = useAppSelector(selectLegislation);
  return legislationsList.some((one) => one === legislation) ? children : null;
}
