import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FlipInEasyY } from 'react-native-reanimated';
import { KYC_STATUS, type KycStatus } from '#/constants/bonuses';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { circleOut, cubicOut } from '#/ui/animations/easings';
import { Button } from '#/ui/buttons/Button';
import { RenderHTML } from '#/ui/html/RenderHTML';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { VerificationStatusIcon } from '../overview/VerificationStatusIcon';
import { getStatusMessage } from '../vocabulary';

/** As curves because the browser animates no other function. */
const titleEntering = FadeInDown.delay(200).duration(600).easing(circleOut);
const descriptionEntering = FadeInDown.delay(400).duration(900).easing(circleOut);

/** To the player, documents that have arrived are done; refused ones show a cross. */
const ICON_STATUSES: Partial<Record<KycStatus, KycStatus | undefined>> = {
  [KYC_STATUS.PENDING]: KYC_STATUS.VERIFIED,
  [KYC_STATUS.FAILED]: undefined,
};

interface Props {
  status: KycStatus;
  comment?: string;
  clearFiles: () => void;
  onRetry: () => void;
}

/** Where the documents stand that the player has sent. */
export function SubmittedVerificationScreen({ status, comment, clearFiles, onRetry }: Props) {
  const navigation = useNavigation();
  const clear = useEffectEvent(clearFiles);
  useEffect(() => clear(), []);

  const { title, description } = getStatusMessage(status, comment);
  const isFailed = status === KYC_STATUS.FAILED;
  return (
    <View testID="SubmittedVerificationScreen-root" style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Animated.View
          entering={FlipInEasyY.delay(description ? 800 : 500)
            .duration(600)
            .easing(cubicOut)}
        >
          <VerificationStatusIcon
            preferOutlineIcon
            size={scale(60)}
            color={isFailed ? AppColors.error : AppColors.textPrimary}
            status={status in ICON_STATUSES ? ICON_STATUSES[status] : status}
          />
        </Animated.View>
        {title && (
          <Animated.View entering={titleEntering}>
            <Text accessibilityRole="header" style={styles.title}>
              {translate(title)}
            </Text>
          </Animated.View>
        )}
        {description && (
          <Animated.View entering={descriptionEntering}>
            <RenderHTML
              html={translate(description)}
              baseStyle={styles.description}
              tagsStyles={{ p: styles.description }}
            />
          </Animated.View>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        {isFailed && <Button title={translate('verification.uploadDocumentAgain')} onPress={onRetry} />}
        <Button
          color={isFailed ? 'secondary' : 'primary'}
          title={translate('verification.backToVerification')}
          onPress={() => navigation.goBack()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(16),
    paddingHorizontal: DEFAULT_HORIZONTAL_PADDING,
    paddingVertical: scale(24),
  },
  title: { fontSize: scale(20), fontWeight: '700', textAlign: 'center', color: AppColors.textPrimary },
  description: { fontSize: scale(14), lineHeight: scale(21), fontWeight: '400', textAlign: 'center' },
  buttons: { gap: scale(10), paddingHorizontal: DEFAULT_HORIZONTAL_PADDING, paddingBottom: scale(20) },
});
