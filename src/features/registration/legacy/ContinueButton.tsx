import type { useForm } from '#/core/forms/use-form';
import { useSignalValue } from '#/core/signals';
import { Button } from '#/ui/buttons/Button';
import { useSignup } from './signup-context';

interface Props {
  form: Pick<ReturnType<typeof useForm<string>>, 'values' | 'isComplete'>;
  title: string;
  isReady?: boolean;
  onPress: () => void;
}

export function ContinueButton({ form, title, isReady = true, onPress }: Props) {
  const { accounts } = useSignup();
  const isBusy = useSignalValue(accounts.isBusy);
  const isSent = useSignalValue(accounts.isSent);
  const isFilledIn = isReady && form.isComplete && Object.values(form.values).every(Boolean);
  const isDisabled = !isFilledIn && !isSent;
  return (
    <Button
      testID="Signup-continue-btn"
      accessibilityLabel={`Continue button${isDisabled ? ' disabled' : ''}`}
      title={title}
      color="accent"
      size="lg"
      bold
      loading={isBusy}
      disabled={isDisabled}
      onPress={onPress}
    />
  );
}
