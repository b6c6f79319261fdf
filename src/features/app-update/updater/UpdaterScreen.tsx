import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useNavigation } from '#/core/navigation/use-navigation';
import { translate } from '#/core/translation/i18n';
import { Checkmark } from '#/icons/pictures';
import { SystemBars } from '#/platform/system-bars';
import { darkBars } from '#/platform/system-bars/styles';
import { Button } from '#/ui/buttons/Button';
import { SafeAreaView } from '#/ui/layout/SafeAreaView';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';
import { DownloadingView } from './DownloadingView';
import { useUpdater } from './use-updater';

/** Brings the newest version without a store. */
export function UpdaterScreen() {
  const navigation = useNavigation();
  const { hasNewVersion, progress, canTryAgain, start } = useUpdater();
  return (
    <View testID="UpdaterScreen" style={styles.page}>
      <SafeAreaView style={styles.page}>
        <View style={styles.content}>
          {hasNewVersion ? <DownloadingView progress={progress} /> : <NoNewVersionAvailable />}
        </View>
        <View style={styles.buttons}>
          {canTryAgain && <Button title={translate('generic.tryAgain')} onPress={start} />}
          <Button type="clear" title={translate('labels.goBack')} onPress={() => navigation.goBack()} />
        </View>
      </SafeAreaView>
      <SystemBars style={darkBars} />
    </View>
  );
}

const NoNewVersionAvailable = () => (
  <>
    <SvgXml
      xml={Checkmark}
      width={scale(110)}
      height={scale(110)}
      stroke={AppColors.primary}
      strokeWidth={2.5}
      aria-hidden
    />
    <Text style={styles.noNewVersion}>{translate('mobile.noNewVersion')}</Text>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.background },
  content: { position: 'absolute', top: '25%', left: 0, right: 0, alignItems: 'center' },
  buttons: { position: 'absolute', bottom: '13%', left: 0, right: 0, alignItems: 'center', gap: scale(20) },
  noNewVersion: { marginTop: scale(40), marginBottom: scale(80), fontSize: scale(16) },
});
