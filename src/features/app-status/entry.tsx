import { StyleSheet, View } from 'react-native';
import { selectCustomLockScreenConfig } from '#/core/app-slice/selectors';
import { useAppSelector } from '#/core/store/hooks';
import { translate } from '#/core/translation/i18n';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const AppUnavailableScreen = () => (
  <AppStatusScreen
    title={translate('label.countryUnavailable', 'The application is currently not available in your region')}
  />
);

export const AppLockedScreen = () => (
  <AppStatusScreen title={useAppSelector(selectCustomLockScreenConfig)?.title} />
);

export const MaintenanceModeScreen = () => (
  <AppStatusScreen title={translate('maintenance.title', "We'll be back soon")} />
);

export const AppOutdatedStackNavigator = () => <AppStatusScreen title={translate('generic.newVersion')} />;

const AppStatusScreen = ({ title }: { title?: string }) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: DEFAULT_HORIZONTAL_PADDING,
    backgroundColor: AppColors.primary,
  },
  title: { fontSize: scale(22), textAlign: 'center', color: AppColors.textPrimary },
});
