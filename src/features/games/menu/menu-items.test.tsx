import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';
import { getLogger } from '#/core/logger/logger';
import { getStore } from '#/core/store/store';
import * as thrillTech from '#/core/store/thrill-tech';
import { CustomBottomMenuItems } from './CustomBottomMenuItems';
import { FALLBACK_GAME_SCREEN_MENU_CONFIG } from './menu-config';

jest.mock('#/features/cashier/entry', () => ({
  CashierButton: ({ variant }: { variant: string }) => (
    <button type="button" aria-label={`deposit ${variant}`} />
  ),
  withDpWdAvailabilityCheck: (Control: unknown) => Control,
}));
const warned = jest.spyOn(getLogger(), 'warn').mockImplementation();

const UPRIGHT = { width: 400, height: 800 };
const LYING = { width: 800, height: 400 };

test.each([
  ['upright, with the jackpot', UPRIGHT, true, undefined, ['back', 'jackpot', 'deposit compact', 'more']],
  ['lying, with the jackpot', LYING, true, undefined, ['back', 'jackpot', 'deposit default', 'hide', 'more']],
  ['without the jackpot', UPRIGHT, false, undefined, ['back', 'deposit default', 'hide', 'more']],
  ['as the operator lists them', UPRIGHT, true, ['back', 'search', 'more'], ['back', 'more']],
  ['none, when the operator wants none', UPRIGHT, true, [], []],
])('the menu’s items: %s', (_, size, isJackpotShown, config, names) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...size, scale: 1, fontScale: 1 });
  const { dispatch } = getStore();
  dispatch(thrillTech.setGameUiVisible(isJackpotShown));
  dispatch(thrillTech.setWsState({ connected: true, lastAttempt: 0, error: '' }));
  render(
    <Provider store={getStore()}>
      <NavigationContainer>
        <CustomBottomMenuItems config={config ?? FALLBACK_GAME_SCREEN_MENU_CONFIG} />
      </NavigationContainer>
    </Provider>,
  );
  const shown = screen
    .queryAllByRole('button')
    .map((item) =>
      item.dataset.testid === 'JackpotButton'
        ? 'jackpot'
        : item.getAttribute('aria-label')?.split('.').at(-1),
    );
  expect(shown).toEqual(names);
});

test('an item that no menu has is left out, and told once', () => {
  expect(warned.mock.calls).toEqual([['[CustomBottomMenuItems] - Invalid item', { item: 'search' }]]);
});
