import { act, renderHook } from '@testing-library/react';
import { AppColors, alpha } from './colors';
import { navigationTheme } from './navigation-theme';
import { useOrientation } from './orientation';

test('an opacity replaces the one a colour already has', () => {
  expect(alpha('#2F2F2F', 0.1)).toBe('#2F2F2F1a');
  expect(alpha(AppColors.border, 0.5)).toBe('#2F2F2F80');
  expect(alpha('#000000', 0)).toBe('#00000000');
});

test('the navigator takes its own colours where a role has the same name', () => {
  expect(navigationTheme.colors).toMatchObject({
    primary: '#2F2F2F',
    card: '#ffffff',
    text: expect.any(String),
  });
});

test('the orientation follows the screen, and a square one is portrait', () => {
  const resize = (width: number, height: number) => {
    Object.defineProperties(document.documentElement, {
      clientWidth: { value: width, configurable: true },
      clientHeight: { value: height, configurable: true },
    });
    window.dispatchEvent(new Event('resize'));
  };
  const { result } = renderHook(useOrientation);

  act(() => resize(500, 400));
  expect(result.current).toBe('LANDSCAPE');
  act(() => resize(400, 400));
  expect(result.current).toBe('PORTRAIT');
});
