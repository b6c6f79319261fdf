import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { formStyles } from '#/ui/forms/form-styles';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { BonusMarker } from './BonusRow';

const KINDS = [
  { kind: 'money', description: 'bonus.bonusMoneyDescription' },
  { kind: 'reload', description: 'bonus.cashReloadDescription' },
] as const;

/** How bonuses work, and what their colours mean. */
export function BonusesFooter() {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={styles.footer}>
      <Text style={formStyles.smallText}>{translate('bonus.activeBonusDescription')}</Text>
      {isExpanded &&
        KINDS.map(({ kind, description }) => (
          <View key={kind} style={styles.kind}>
            <BonusMarker kind={kind} />
            <Text style={[formStyles.smallText, styles.description]}>{translate(description)}</Text>
          </View>
        ))}
      <Button
        type="clear"
        title={translate(isExpanded ? 'labels.showLess' : 'labels.showMore')}
        onPress={() => setIsExpanded(!isExpanded)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: scale(12), paddingTop: scale(20) },
  kind: { flexDirection: 'row', gap: scale(10) },
  description: { flex: 1 },
});
