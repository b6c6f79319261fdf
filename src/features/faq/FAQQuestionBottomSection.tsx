import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { service } from '#/core/services';
import { translate } from '#/core/translation/i18n';
import { Button } from '#/ui/buttons/Button';
import { stripHtml } from '#/ui/html/strip-html';
import { AppColors } from '#/ui/theme/colors';
import { Divider } from '#/ui/theme/Divider';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

/** For whom the answer was not enough: the way to a person. */
export function FAQQuestionBottomSection() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.section}>
      <Divider />
      <Text style={styles.title}>{translate('faq.moreHelp')}</Text>
      {isOpen ? (
        <>
          <View style={styles.buttons}>
            <Button
              title={translate('faq.chatButton')}
              size="sm"
              color="secondary"
              containerStyle={styles.button}
              onPress={() => service('support')?.openChat()}
            />
            <Button
              title={translate('faq.emailButton')}
              size="sm"
              color="secondary"
              containerStyle={styles.button}
              onPress={() => service('support')?.openEmail()}
            />
          </View>
          <Text style={styles.info}>{stripHtml(translate('faq.chatInfo'))}</Text>
        </>
      ) : (
        <Button
          title={translate('navigation.contactUs')}
          size="sm"
          color="secondary"
          onPress={() => setIsOpen(true)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: scale(12), paddingBottom: scale(18) },
  title: { fontSize: scale(15), fontWeight: '700', color: AppColors.textPrimary },
  buttons: { flexDirection: 'row', gap: scale(12) },
  button: { flex: 1 },
  info: { fontSize: scale(12), lineHeight: scale(18), fontWeight: '600', color: AppColors.darkGray },
});
