import { render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { GamePreviewScreen } from './GamePreviewScreen';

const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test('a link to a game that is gone ends on a page that leads back', () => {
  render(<GamePreviewScreen route={{ params: { game: undefined } }} />, {
    wrapper: ({ children }) => <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>,
  });
  expect(screen.getByRole('button', { name: 'Go back' })).toBeTruthy();
});
