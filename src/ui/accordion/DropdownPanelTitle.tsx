import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_BORDER_RADIUS, DEFAULT_BORDER_WIDTH, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export interface DropdownPanelTitleProps {
  /** A button that says what it does, or the whole row with an icon. */
  type?: 'buttons' | 'icons';
  title?: string;
  expanded: boolean;
  /** Without a handler for the present state the row leaves a press to what lies around it. */
  collapseHandler?: () => void;
  expandHandler?: () => void;
  /** Texts of the button, or names of icons. */
  collapsedButtonTitle?: string;
  expandedButtonTitle?: string;
}

/** What stays in sight of a panel that folds. */
export const DropdownPanelTitle = ({ type = 'icons', ...props }: DropdownPanelTitleProps) =>
  type === 'buttons' ? (
    <DropdownPanelTitleWithButtons {...props} />
  ) : (
    <DropdownPanelTitleWithIcons {...props} />
  );

function DropdownPanelTitleWithButtons({
  title,
  expanded,
  collapseHandler,
  expandHandler,
  collapsedButtonTitle = translate('labels.add'),
  expandedButtonTitle = translate('labels.remove'),
}: DropdownPanelTitleProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Button
        type="clear"
        title={expanded ? expandedButtonTitle : collapsedButtonTitle}
        onPress={expanded ? collapseHandler : expandHandler}
      />
    </View>
  );
}

function DropdownPanelTitleWithIcons({
  title,
  expanded,
  collapseHandler,
  expandHandler,
  collapsedButtonTitle = 'Plus',
  expandedButtonTitle = 'Minus',
}: DropdownPanelTitleProps) {
  const toggle = expanded ? collapseHandler : expandHandler;
  const content = (
    <>
      <Text style={styles.title}>{title}</Text>
      <BrandIcon
        name={expanded ? expandedButtonTitle : collapsedButtonTitle}
        size={scale(22)}
        color={AppColors.textPrimary}
        aria-hidden
      />
    </>
  );
  return toggle ? (
    <Touchable aria-expanded={expanded} onPress={toggle} style={[styles.row, styles.box]}>
      {content}
    </Touchable>
  ) : (
    <View style={[styles.row, styles.box]}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: {
    // In an accordion's header, which is a row itself, a long title wraps.
    flexShrink: 1,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
    minHeight: 44,
  },
  box: {
    paddingHorizontal: scale(14),
    paddingVertical: scale(10),
    borderWidth: DEFAULT_BORDER_WIDTH,
    borderColor: AppColors.border,
    borderRadius: DEFAULT_BORDER_RADIUS,
    backgroundColor: AppColors.background,
  },
  title: { flexShrink: 1, fontSize: scale(14.5), fontWeight: '700', color: AppColors.textPrimary },
});
