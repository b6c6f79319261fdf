import { StyleSheet, View } from 'react-native';
import type { TagsStyles } from '#/ui/html/html-styles';
import { RenderHTML } from '#/ui/html/RenderHTML';

interface Props {
  /** HTML. */
  content?: string;
  tagsStyles?: TagsStyles;
}

export const StaticContentText = ({ content, tagsStyles }: Props) => (
  <View style={styles.text}>
    <RenderHTML html={content} tagsStyles={tagsStyles} />
  </View>
);

const styles = StyleSheet.create({
  // Above the background of a slide.
  text: { zIndex: 5 },
});
