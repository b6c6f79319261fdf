import { StyleSheet, View } from 'react-native';
import { imageSource } from '#/core/remote-config/app-config';
import { flag, list, record, type Served, text } from '#/core/served/shapes';
import { Accordion } from '#/ui/accordion/Accordion';
import { DropdownPanelTitle } from '#/ui/accordion/DropdownPanelTitle';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { ImgIx } from '#/ui/images/ImgIx';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { getAlignment } from './layout';

export const seoList = record({
  items: list(record({ name: text, icon: imageSource }, ['name'])),
  align: text,
  numbered: flag,
});

/** Points with their numbers or pictures. */
export function SeoListComponent({ items = [], align = 'left', numbered }: Served<typeof seoList>) {
  const place = getAlignment(align);
  return (
    <View style={[styles.list, { alignItems: place }]}>
      {items
        .filter(({ name }) => name)
        .map(({ name, icon }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a point is known by its number.
          <View key={position} style={[styles.item, place === 'center' && styles.centred]}>
            {numbered ? (
              <View style={styles.badge}>
                <Text style={styles.number}>{position + 1}</Text>
              </View>
            ) : (
              <ImgIx
                src={icon?.src}
                width={scale(40)}
                height={scale(40)}
                thumbnailCoeff={0.1}
                resizeMode="contain"
              />
            )}
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
    </View>
  );
}

export const seoFaq = record({ items: list(record({ question: text, answer: text })) });

/** Questions that open onto their answers, one at a time. */
export function SeoFaqComponent({ items = [] }: Served<typeof seoFaq>) {
  const sections = items.filter(({ question, answer }) => question?.trim() || answer?.trim());
  return (
    <Accordion
      sections={sections}
      expandMultiple={false}
      renderHeader={({ question }, isExpanded) => (
        <DropdownPanelTitle title={question} expanded={isExpanded} />
      )}
      renderContent={({ answer }) => <RenderHTML html={answer} />}
      sectionContainerStyle={styles.section}
      contentContainerStyle={styles.answer}
    />
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', gap: scale(14), marginBottom: scale(16) },
  item: { flexDirection: 'row', alignItems: 'center', gap: scale(9) },
  centred: { justifyContent: 'center' },
  badge: {
    minWidth: scale(40),
    alignItems: 'center',
    paddingHorizontal: scale(8),
    paddingVertical: scale(7),
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.primary,
  },
  number: { fontSize: scale(18), fontWeight: '900', color: AppColors.textPrimary },
  name: { flexShrink: 1, fontSize: scale(14), fontWeight: '600', color: AppColors.textPrimary },
  section: { marginBottom: scale(7) },
  answer: { padding: scale(12) },
});
