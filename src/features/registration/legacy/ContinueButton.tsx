import type { useForm } from '#/core/forms/use-form';
import { Button } from '#/ui/buttons/Button';

interface Props {
  form: Pick<ReturnType<typeof useForm<string>>, 'values' | 'isComplete' | 'isSubmitting'>;
  title: string;
  isReady?: boolean;
  isBusy?: boolean;
  onPress: () => void;
}

export function ContinueButton({ form, title, isReady = true, isBusy = false, onPress }: Props) {
  const isDisabled = !isReady || !form.isComplete || !Object.values(form.values).every(Boolean);
  return (
    <Button
      testID="Signup-continue-btn"
      accessibilityLabel={`Continue button${isDisabled ? ' disabled' : ''}`}
      title={title}
      color="accent"
      size="lg"
      bold
      loading={form.isSubmitting || isBusy}
      disabled={isDisabled}
      onPress={onPress}
    />
  );
}
