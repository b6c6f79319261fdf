import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BrandIcon } from '#/icons/BrandIcon';
import { Accordion } from '#/ui/accordion/Accordion';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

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
    renderHeader={(section, isExpanded) => (
      <>
        <Text style={styles.title}>{section.title}</Text>
        <BrandIcon name={isExpanded ? 'Minus' : 'Plus'} size={scale(18)} color={AppColors.textPrimary} />
      </>
    )}
    renderContent={(section) => <RenderHTML html={section.body} />}
    containerStyle={[styles.panel, containerStyle]}
    headerTouchableStyle={styles.header}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({
  panel: { borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: AppColors.lightGray },
  header: { gap: scale(12), padding: scale(14) },
  title: { flex: 1, fontSize: scale(14.5), fontWeight: '700', color: AppColors.textPrimary },
  content: { paddingHorizontal: scale(14), paddingBottom: scale(14) },
});
