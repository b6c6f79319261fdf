import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AccordionItem, type AccordionItemLook } from './AccordionItem';

interface Props<Section> extends AccordionItemLook<Section> {
  sections: readonly Section[];
  /** Positions of the open sections; each new list replaces what is open. */
  activeSections?: readonly number[];
  expandMultiple?: boolean;
  /** Takes over: a press only reports, and what is open follows `activeSections`. */
  onToggle?: (index: number, wasExpanded: boolean) => void;
  viewKey?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const noneOpen: readonly number[] = [];

function toggleSection(open: readonly number[], index: number, expandMultiple: boolean) {
  if (open.includes(index)) return expandMultiple ? open.filter((other) => other !== index) : noneOpen;
  return expandMultiple ? [...open, index] : [index];
}

export function Accordion<Section extends object>({
  sections,
  activeSections = noneOpen,
  expandMultiple = true,
  onToggle,
  viewKey = '',
  containerStyle,
  ...look
}: Props<Section>) {
  const [given, setGiven] = useState(activeSections);
  const [open, setOpen] = useState(activeSections);
  if (given !== activeSections) {
    setGiven(activeSections);
    setOpen(activeSections);
  }

  return (
    <View style={[styles.container, containerStyle]}>
      {sections.map((section, index) => (
        <AccordionItem
          {...look}
          // biome-ignore lint/suspicious/noArrayIndexKey: a section is known by its position.
          key={`${viewKey}-accordionItem-${index}`}
          section={section}
          index={index}
          isExpanded={open.includes(index)}
          onToggle={(wasExpanded) =>
            onToggle ? onToggle(index, wasExpanded) : setOpen(toggleSection(open, index, expandMultiple))
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ container: { width: '100%', flexGrow: 0 } });
