/*
 * Draws the choice of no bonus as a tile with one translated line, and leaves the checked state
 * and the effect of a press to its parent.
 */
import { StyleSheet } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { ChoiceTile } from './ChoiceTile';

interface Props {
  isChecked: boolean;
  /** Called with nothing: no bonus. */
  onSelectBonus: () => void;
}

/**
 * The wrapper calls the handler without arguments, so nothing that comes with a press can be taken
 * for a bonus.
 */
export const NoBonusTile = ({ isChecked, onSelectBonus }: Props) => (
  <ChoiceTile isChecked={isChecked} onPress={() => onSelectBonus()}>
    <Text style={styles.text}>{translate('bonus.noBonusThanks')}</Text>
  </ChoiceTile>
);

const styles = StyleSheet.create({
  text: { flex: 1, fontSize: scale(13), fontWeight: '500', color: AppColors.textPrimary },
});
