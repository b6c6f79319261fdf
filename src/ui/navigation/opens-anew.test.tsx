import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { navigationRef } from '#/core/navigation/root-navigation';
import { ScreenStack } from './ScreenStack';

const Empty = () => null;
const SCREENS = {
  Overview: { title: 'labels.email', screen: Empty },
  Upload: { title: 'labels.email', screen: Empty },
} as never;
const open = () =>
  navigationRef.getRootState()?.routes.map(({ name, params }) => `${name} ${JSON.stringify(params ?? {})}`);
const go = (name: string, params?: object) =>
  act(() => navigationRef.dispatch(CommonActions.navigate(name, params)));

test('another document opens a screen of its own, the same one does not', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <ScreenStack screens={SCREENS} />
    </NavigationContainer>,
  );
  go('Upload', { method: 'identity' });
  go('Upload', { method: 'identity' });
  expect(open()).toEqual(['Overview {}', 'Upload {"method":"identity"}']);
  go('Upload', { method: 'address' });
  go('Overview');
  go('Upload', { method: 'address' });
  expect(open()?.slice(1)).toEqual([
    'Upload {"method":"identity"}',
    'Upload {"method":"address"}',
    'Overview {}',
    'Upload {"method":"address"}',
  ]);
});
