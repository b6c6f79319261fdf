import { useState } from 'react';
import { translate } from '#/core/translation/i18n';
import { formStyles } from '#/ui/forms/form-styles';
import { FormPicker } from '#/ui/inputs/FormPicker';
import type { PickerOption } from '#/ui/inputs/SelectBox';
import { InfoBox } from './InfoBox';
import { Introduction } from './Introduction';
import { StepScreen, useBackButton } from './StepScreen';

interface Props<Value extends string> {
  testID: string;
  introduction: string;
  options: readonly (PickerOption & { value: Value })[];
  /** Chosen until the player chooses, and again when the operator's default changes. */
  defaultOption: Value | undefined;
  /** What the choice means. */
  explain: (chosen: Value | undefined) => { title: string; description: string } | undefined;
  onContinue: (chosen: Value) => void;
}

/** A step in which the player picks one of the operator's options. */
export function ChoiceStep<Value extends string>({
  testID,
  introduction,
  options,
  defaultOption,
  explain,
  onContinue,
}: Props<Value>) {
  const [choice, setChoice] = useState<{ of?: Value; value?: Value }>({});
  const chosen = choice.value && choice.of === defaultOption ? choice.value : defaultOption;
  const explanation = explain(chosen);
  const backButton = useBackButton();
  return (
    <StepScreen
      testID={testID}
      buttons={[
        {
          title: translate('labels.continue'),
          disabled: !chosen,
          onPress: () => chosen && onContinue(chosen),
        },
        backButton,
      ]}
    >
      <Introduction html={introduction} />
      <FormPicker
        testID={`${testID}-picker`}
        label=""
        // Nothing else names the field.
        accessibilityLabel={introduction.replace(/<[^>]*>/g, '')}
        items={options}
        placeholder={chosen ? {} : undefined}
        value={chosen}
        onValueChange={(value) =>
          setChoice({ of: defaultOption, value: options.find((option) => option.value === value)?.value })
        }
        containerStyle={formStyles.field}
      />
      {explanation && <InfoBox {...explanation} />}
    </StepScreen>
  );
}
