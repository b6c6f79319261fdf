/*
 * Checks that the boundary replaces a failed child with its error page, hides the thrown text and
 * offers a working restart.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import * as restart from '#/platform/restart';
import { ErrorBoundary } from './ErrorBoundary';

function Broken(): never {
  throw new Error('token abc123');
}

test('a screen that cannot be drawn is replaced by a way back, never by what was thrown', () => {
  // React also logs errors that a boundary catches, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation();
  // Replaced, so that the click restarts nothing.
  const restartApp = jest.spyOn(restart, 'restartApp').mockResolvedValue();
  const { container } = render(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
  expect(container.textContent).toContain('Something went wrong. Please try again.');
  expect(container.textContent).not.toContain('abc123');
  fireEvent.click(screen.getByRole('button', { name: 'Reload app' }));
  expect(restartApp).toHaveBeenCalled();
});
