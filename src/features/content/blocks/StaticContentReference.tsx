import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PromoHallOfFameWidget } from '#/features/hall-of-fame/entry';
import { PromoRaffle } from '#/features/raffles/entry';
import { PromoTournamentWidget } from '#/features/tournaments/entry';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { DropdownPanelHtml } from '../DropdownPanelHtml';

interface MetaEntry {
  key?: string;
  content?: unknown;
  type?: unknown;
}

type Meta = (MetaEntry | null)[] | Record<string, MetaEntry | null>;

/** The live components that a page may name. */
const StaticContentReferenceComponentsMap = new Map<string, (props: never) => ReactNode>([
  ['TermsAndConditions', DropdownPanelHtml],
  ['RaffleComponent', PromoRaffle],
  ['HallOfFameComponent', PromoHallOfFameWidget],
  ['TournamentsComponent', PromoTournamentWidget],
]);

interface Props {
  reference?: string;
  meta?: Meta;
  [property: string]: unknown;
}

export function StaticContentReference({ reference = '', meta, ...props }: Props) {
  const Referenced = StaticContentReferenceComponentsMap.get(reference) as
    | ComponentType<Record<string, unknown>>
    | undefined;
  if (!Referenced) return null;
  return (
    <View style={styles.wide}>
      <Referenced {...exctractMetaData(meta)} {...props} reference={reference} />
    </View>
  );
}

/** Each entry becomes a property of the component; a later one wins. */
export function exctractMetaData(meta: Meta | undefined): Record<string, unknown> {
  const props: Record<string, unknown> = {};
  for (const entry of Object.values(meta ?? {})) {
    if (!entry) continue;
    props[entry.key ?? 'meta'] = entry.content;
    if (entry.type) props.type = entry.type;
  }
  return props;
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -DEFAULT_HORIZONTAL_PADDING, marginVertical: scale(10) },
});
