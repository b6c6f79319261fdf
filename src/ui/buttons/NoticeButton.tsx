import { StyleSheet } from 'react-native';
import { AppColors } from '#/ui/theme/colors';
import { scale } from '#/ui/theme/sizes';
import { Button, type ButtonProps } from './Button';

type Props = Pick<ButtonProps, 'title' | 'loading' | 'disabled' | 'onPress'>;

/** What can be done about a notice, on the dark ground of the dashboard's notification area. */
export const NoticeButton = (props: Props) => (
  <Button
    {...props}
    size="sm"
    color="secondary"
    buttonStyle={styles.button}
    disabledStyle={styles.disabled}
  />
);

const styles = StyleSheet.create({
  button: { minWidth: scale(86), paddingHorizontal: scale(10), backgroundColor: AppColors.white },
  disabled: { backgroundColor: AppColors.white, opacity: 0.5 },
});
