import { StyleSheet, View } from 'react-native';
import { translate } from '#/core/translation/i18n';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';

const baseStyle = {
  fontSize: scale(11),
  lineHeight: scale(17.5),
  textAlign: 'center',
  color: AppColors.disabledBtnTitle,
} as const;
const { color: _, ...paragraph } = baseStyle;

/** HTML; a block without a text of its own says what the app says. */
export const FooterDisclaimer = ({ text }: { text: unknown }) => (
  <View style={styles.disclaimer}>
    <RenderHTML
      html={typeof text === 'string' && text ? text : translate('footer.disclaimer')}
      baseStyle={baseStyle}
      tagsStyles={{ p: paragraph }}
    />
  </View>
);

const styles = StyleSheet.create({ disclaimer: { paddingHorizontal: scale(15) } });
