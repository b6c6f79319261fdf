import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { i18n } from '#/core/translation/i18n';
import { getButtonGroupHeight } from './ButtonGroup';
import { FormInput } from './FormInput';
import { FormPicker } from './FormPicker';
import { FormPickerWithSearch } from './FormPickerWithSearch';
import { getTooltipPosition } from './tooltip-position';
import { withVisibilityToggler } from './with-visibility-toggler';

beforeAll(() =>
  i18n.install('en', {
    labels: { show: 'Show', hide: 'Hide', search: 'Search', noOptionsFound: 'No matches', close: 'Close' },
  }),
);

const options = ['Canada', 'Finland', 'Norway'].map((label) => ({ label, value: label.toLowerCase() }));

const calls: string[] = [];
const Form = () => {
  const [value, setValue] = useState('');
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <FormPickerWithSearch
        testID="country"
        placeholder="Country"
        items={options}
        value={value}
        onSelect={(chosen) => {
          calls.push(`select ${chosen}`);
          setValue(chosen);
        }}
        onClose={() => calls.push(`close with ${value}`)}
      />
    </SafeAreaProvider>
  );
};
const metrics = {
  frame: { x: 0, y: 0, width: 400, height: 800 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

describe('searchable picker', () => {
  const openList = () => fireEvent.click(screen.getByRole('button', { name: /Country/ }));
  const search = (text: string) =>
    fireEvent.change(screen.getByPlaceholderText('Search'), { target: { value: text } });
  const shown = () => options.map(({ label }) => label).filter((label) => screen.queryByText(label));

  test('finds by any part of a label, whatever the case', () => {
    render(<Form />);
    openList();
    search('AN');
    expect(shown()).toEqual(['Canada', 'Finland']);
    search('land ');
    expect(shown()).toEqual([]);
    expect(screen.getByText('No matches')).toBeTruthy();
  });

  test('tells the choice before it closes, and opens with the whole list again', () => {
    jest.useFakeTimers();
    render(<Form />);
    openList();
    search('nor');
    fireEvent.click(screen.getByRole('button', { name: 'Norway' }));
    expect(calls).toEqual(['select norway']);

    const sheet = screen.getByPlaceholderText('Search').closest('body > div > div') ?? document.body;
    act(() => jest.runAllTimers());
    fireEvent.animationEnd(sheet);
    expect(calls).toEqual(['select norway', 'close with norway']);
    expect(screen.queryByPlaceholderText('Search')).toBeNull();
    expect(screen.getByTestId('country').textContent).toContain('Norway');

    openList();
    expect(screen.getByRole('button', { name: 'Canada' })).toBeTruthy();
    jest.useRealTimers();
  });
});

test('the system picker has an entry for no choice unless its placeholder is an empty record', () => {
  const onValueChange = jest.fn();
  const { rerender } = render(
    <FormPicker label="Country" items={options} value="canada" onValueChange={onValueChange} />,
  );
  const select = screen.getByRole('combobox', { name: 'Country' });
  fireEvent.change(select, { target: { value: '' } });
  expect(onValueChange.mock.calls).toEqual([['']]);

  rerender(<FormPicker label="Country" items={options} value="canada" placeholder={{}} />);
  expect(select.textContent).toBe('CanadaFinlandNorway');
});

test('a password is masked until the player asks to see it', () => {
  const PasswordInput = withVisibilityToggler(FormInput);
  render(<PasswordInput testID="password" label="Password" value="secret" helperText="Too short" />);
  const field = screen.getByLabelText('Password');
  expect([field.getAttribute('type'), screen.getByTestId('password-error-text').textContent]).toEqual([
    'password',
    'Too short',
  ]);
  fireEvent.click(screen.getByRole('button', { name: 'Show' }));
  expect(field.getAttribute('type')).not.toBe('password');
  fireEvent.click(screen.getByRole('button', { name: 'Hide' }));
  expect(field.getAttribute('type')).toBe('password');
});

test.each([
  [380, 300, { left: 190, top: 210 }],
  [0, 50, { left: 10, top: 74 }],
  [200, 300, { left: 107, top: 210 }],
])('the tooltip of an icon at %d, %d stays in the window', (x, y, position) => {
  const icon = { x, y, width: 14, height: 14 };
  expect(getTooltipPosition(icon, { width: 200, height: 80 }, 400)).toEqual(position);
});

test('a group of options takes two in a row', () => {
  expect([0, 3, 4, 5].map(getButtonGroupHeight)).toEqual([0, 98, 98, 150]);
});
