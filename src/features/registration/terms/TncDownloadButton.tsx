import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { BrandIcon } from '#/icons/BrandIcon';
import { ActivityIndicator } from '#/ui/buttons/ActivityIndicator';
import { Touchable } from '#/ui/buttons/Touchable';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { downloadTerms } from './download-terms';

/** Saves the terms and conditions on the phone. */
export function TncDownloadButton() {
  const [isLoading, setIsLoading] = useState(false);
  const download = async () => {
    setIsLoading(true);
    await downloadTerms();
    setIsLoading(false);
  };
  return (
    <Touchable aria-busy={isLoading} disabled={isLoading} onPress={download} style={styles.row}>
      <Text style={styles.text}>{translate('registration.downloadTnc')}</Text>
      {isLoading ? (
        <ActivityIndicator size="small" />
      ) : (
        <BrandIcon name="Download" size={scale(18)} color={AppColors.textPrimary} aria-hidden />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: scale(8) },
  text: { flexShrink: 1, fontSize: scale(13), fontWeight: '600', color: AppColors.textPrimary },
});
