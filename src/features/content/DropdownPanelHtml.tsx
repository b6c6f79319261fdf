import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Accordion } from '#/ui/accordion/Accordion';
import { DropdownPanelTitle } from '#/ui/accordion/DropdownPanelTitle';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { scale } from '#/ui/theme/sizes';

interface Props {
  title?: string;
  /** HTML. */
  body?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A title that opens the text beneath it. */
export const DropdownPanelHtml = ({ title, body, containerStyle }: Props) => (
  <Accordion
    sections={[{ title, body }]}
    renderHeader={(section, isExpanded) => <DropdownPanelTitle title={section.title} expanded={isExpanded} />}
    renderContent={(section) => <RenderHTML html={section.body} />}
    containerStyle={containerStyle}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({ content: { padding: scale(14) } });
