import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ELEMENT_ID, ELEMENTS_CATEGORY } from '#/constants/tracking';
import { trackElement } from '#/core/events/track-element';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { AppColors, alpha } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { DASHBOARD_TITLE_SIZES, SECTION_INSET } from './section-sizes';

interface Props {
  title: string;
  onSeeAllPress?: () => void;
  /** One element between the title and the button. */
  children?: ReactNode;
}

/** The first row of a section. */
export function DashboardComponentTitle({ title, onSeeAllPress, children }: Props) {
  const seeAll = () => {
    trackElement(ELEMENTS_CATEGORY.DASHBOARD, ELEMENT_ID.SEE_ALL);
    onSeeAllPress?.();
  };
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {isValidElement(children) ? children : null}
      {onSeeAllPress && (
        <Button
          type="clear"
          size="sm"
          bold
          title={translate('labels.seeAll')}
          accessibilityLabel={`${translate('labels.seeAll')}, ${title}`}
          buttonStyle={styles.button}
          onPress={seeAll}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
    minHeight: DASHBOARD_TITLE_SIZES.TITLE_HEIGHT,
    // Inside the row, so that a finger finds the button there, and above the cards.
    paddingTop: DASHBOARD_TITLE_SIZES.MARGIN_TOP,
    paddingBottom: DASHBOARD_TITLE_SIZES.MARGIN_BOTTOM,
    zIndex: 1,
    paddingHorizontal: SECTION_INSET,
  },
  title: { flexShrink: 1, fontSize: scale(17), fontWeight: '700', color: AppColors.textPrimary },
  button: { borderRadius: DEFAULT_BORDER_RADIUS, backgroundColor: alpha(AppColors.secondary, 0.1) },
});
