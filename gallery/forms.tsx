import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { string } from '#/core/forms/schema';
import { useForm } from '#/core/forms/use-form';
import { Toast } from '#/core/toast';
import { Button } from '#/ui/buttons/Button';
import { FormScreen } from '#/ui/forms/FormScreen';
import { formStyles } from '#/ui/forms/form-styles';
import { CodeInput } from '#/ui/inputs/CodeInput';
import { CodeValidityMessage } from '#/ui/inputs/CodeValidityMessage';
import { FormInput } from '#/ui/inputs/FormInput';
import { ResendCodeButton } from '#/ui/inputs/ResendCodeButton';
import { ConfirmationModal } from '#/ui/modals/ConfirmationModal';
import { StepProgressIndicator } from '#/ui/steps/StepProgressIndicator';
import { useHeldLeave } from '#/ui/steps/use-held-leave';

export const title = 'Forms in steps';
export const group = 'Forms';
export const caption = 'A form over several pages, and its progress';

const Stack = createNativeStackNavigator();

const steps = ['Your details', 'Address', 'Code'].map((name, index) => ({
  body: { name, selected: index === 2 },
}));
const CODE = '4711';

function Screen() {
  const [code, setCode] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const [sentAt, setSentAt] = useState(() => Date.now());
  const { field, isComplete, isSubmitting, submit } = useForm({
    email: { default: 'ada@example.com', validationSchema: string().email() },
  });
  const { isAsking, leave, stay } = useHeldLeave(code !== '');
  if (isAsking) {
    ConfirmationModal.show({
      title: 'Leave without verifying?',
      buttons: [
        { title: 'Leave', onPress: leave },
        { title: 'Go on', onPress: stay },
      ],
    });
  }
  const verify = () =>
    submit(() => {
      setIsWrong(code !== CODE);
      if (code === CODE) Toast.success({ message: 'Verified' });
    });

  return (
    <FormScreen
      intro={`We have sent a code to this address. Here it is ${CODE}.`}
      footer={
        <Button
          title="Verify"
          color="accent"
          loading={isSubmitting}
          disabled={!isComplete || code.length < CODE.length}
          onPress={verify}
        />
      }
    >
      <StepProgressIndicator steps={steps} containerStyle={{ backgroundColor: '#2F2F2F' }} />
      <FormInput {...field('email')} testID="email" label="E-mail" containerStyle={formStyles.field} />
      <CodeInput
        testID="code"
        label="Code from the message"
        value={code}
        onChange={setCode}
        errorDescription={isWrong ? 'This code is wrong or too old' : ''}
        resetError={() => setIsWrong(false)}
      />
      <CodeValidityMessage expiresAt={sentAt + 30 * 60_000} />
      <ResendCodeButton readyAt={sentAt + 20_000} onPress={() => setSentAt(Date.now())} />
    </FormScreen>
  );
}

export const Example = () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Form" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
);
