import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { Toast } from '#/core/toast';
import { Button } from '#/ui/buttons/Button';
import { ConfirmationModal, type ConfirmationModalOptions } from '#/ui/modals/ConfirmationModal';
import { LoadingOverlay } from '#/ui/modals/LoadingOverlay';
import { ModalHeader } from '#/ui/modals/ModalHeader';
import { ModalLayout } from '#/ui/modals/ModalLayout';
import { SuccessPopup } from '#/ui/modals/SuccessPopup';
import { DEFAULT_HORIZONTAL_PADDING, scale } from '#/ui/theme/sizes';

export const title = 'Modal screens and dialogs';
export const group = 'Messages';
export const caption = 'Questions, confirmations and waiting';

const Stack = createNativeStackNavigator();

const forfeit: ConfirmationModalOptions = {
  title: 'Forfeit your bonus?',
  description:
    'You still have €25.00 of bonus money and 12 free spins. Both are lost when you forfeit, and they cannot be given back.',
  buttons: [{ title: 'Keep my bonus' }, { title: 'Forfeit and withdraw the rest of my money' }],
};

const actions = {
  'Dialog with stacked buttons': () => ConfirmationModal.show(forfeit),
  'Dialog with buttons in a row': () =>
    ConfirmationModal.show({
      description: 'Enjoying the app?',
      buttons: [{ title: 'Not really' }, { title: 'Yes' }],
      buttonsDirection: 'row',
    }),
  'Success popup': () => SuccessPopup.show({ successText: 'Your cashback is on your balance' }),
  'Loading overlay': () => {
    LoadingOverlay.show();
    setTimeout(LoadingOverlay.hide, 2000);
  },
  Toast: () => Toast.success({ message: 'Drawn inside this modal' }),
};

const Screen = () => (
  <ModalLayout>
    <ModalHeader title="Deposit limits and time-outs" />
    <View style={styles.content}>
      {Object.entries(actions).map(([name, run]) => (
        <Button key={name} title={name} color="secondary" onPress={run} />
      ))}
    </View>
  </ModalLayout>
);

export const Example = () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Modal" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
);

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: scale(12), padding: DEFAULT_HORIZONTAL_PADDING },
});
