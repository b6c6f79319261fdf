import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { BrandIcon } from '#/icons/BrandIcon';
import { AnimatedVerticalLine } from '#/ui/buttons/AnimatedVerticalLine';
import { Button, type ButtonProps } from '#/ui/buttons/Button';
import { NoticeButton } from '#/ui/buttons/NoticeButton';
import { Loader } from '#/ui/loader/Loader';
import { AppColors } from '#/ui/theme/colors';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';
import { Text } from '#/ui/theme/Text';

export const title = 'Buttons and loaders';
export const group = 'Controls';
export const caption = 'Every kind, size and state';

const kinds: Record<string, ButtonProps> = {
  Deposit: {},
  'Play now': { color: 'accent' },
  'Try it': { color: 'secondary' },
  'Log in': { type: 'outline' },
  Skip: { type: 'clear' },
};

const press = () => {};

export const Example = () => (
  <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
    {Object.entries(kinds).map(([name, kind]) => (
      <View key={name} style={styles.row}>
        <Button {...kind} title={name} onPress={press} containerStyle={styles.cell} />
        <Button {...kind} title={name} onPress={press} disabled containerStyle={styles.cell} />
        <Button {...kind} title={name} onPress={press} loading containerStyle={styles.cell} />
      </View>
    ))}
    <View style={styles.row}>
      <Button size="lg" title="Large" bold onPress={press} />
      <Button size="md" title="Medium" onPress={press} />
      <Button size="sm" title="Small" onPress={press} />
      <Button
        color="secondary"
        accessibilityLabel="Copy"
        icon={<BrandIcon name="Copy" size={scale(20)} />}
        onPress={press}
      />
    </View>
    <Button
      color="accent"
      title="Claim bonus"
      icon={<BrandIcon name="Gift" size={scale(20)} />}
      onPress={press}
    />
    <Button
      title="Continue"
      icon={<BrandIcon name="Arrow-Right" size={scale(20)} color={AppColors.white} />}
      iconPosition="right"
      onPress={press}
    />
    <Button
      title="Accept the new terms and conditions and continue to the lobby"
      icon={<BrandIcon name="Check" size={scale(20)} color={AppColors.white} />}
      onPress={press}
    />
    <Button
      color="secondary"
      title="Accept the new terms and conditions and continue to the lobby"
      titleProps={twoLines}
      onPress={press}
    />
    <Notification />
    <View style={styles.loading}>
      <Text>The list below its loader</Text>
      <Loader absolute />
    </View>
  </ScrollView>
);

const twoLines = { numberOfLines: 2 };

function Notification() {
  const status = useSharedValue(0);
  useEffect(() => {
    status.set(withRepeat(withTiming(1, { duration: 1000 }), -1, true));
  }, [status]);
  return (
    <View style={styles.notification}>
      <AnimatedVerticalLine status={status} style={styles.line} />
      <Text style={styles.text}>Your withdrawal could not be cancelled</Text>
      <NoticeButton title="Cancel" onPress={press} />
      <NoticeButton title="Cancel" onPress={press} loading />
      <NoticeButton title="Cancel" onPress={press} disabled />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: AppColors.background },
  content: { padding: DEFAULT_HORIZONTAL_PADDING, gap: scale(12) },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scale(8) },
  cell: { flex: 1 },
  notification: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: scale(12),
    padding: scale(12),
    backgroundColor: AppColors.notificationBarBackground,
  },
  line: { alignSelf: 'stretch' },
  text: { flex: 1, color: AppColors.white },
  loading: { height: scale(100), alignItems: 'center' },
});
