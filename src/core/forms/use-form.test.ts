import { act, renderHook } from '@testing-library/react';
import { type FormFields, validateFormAsync } from './form-state';
import { useForm } from './use-form';

jest.mock('./form-state', () => ({ ...jest.requireActual('./form-state'), validateFormAsync: jest.fn() }));

/** The next checks wait until their answer is given. */
const answers: ((errors: object) => void)[] = [];
beforeEach(() => {
  answers.length = 0;
  jest.mocked(validateFormAsync).mockImplementation(() => new Promise((answer) => answers.push(answer)));
});
const answer = (errors: object) => act(async () => answers.shift()?.(errors));

const open = (fields: FormFields) => renderHook(() => useForm<string>(fields)).result;

test('what is typed while the form is checked is checked before it is sent', async () => {
  const form = open({ zip: '682001' });
  const send = jest.fn();
  act(() => void form.current.submit(send));
  act(() => form.current.change('zip', ''));
  await answer({ zip: null });
  expect(send).not.toHaveBeenCalled();
  await answer({ zip: 'errors.required' });
  expect(send).not.toHaveBeenCalled();
  expect(form.current.errors.zip).toBe('errors.required');
});

test('a number is checked again with its country, and an answer for another one counts for nothing', async () => {
  const form = open({ phone: '401', areaCountryCode: 'IN_91' });
  act(() => void form.current.checkField('phone'));
  act(() => form.current.change('areaCountryCode', 'NO_47'));
  await answer({ phone: 'errors.phoneNumberExists' });
  expect(form.current.errors.phone).toBeNull();
  await answer({ phone: null });
  expect(form.current.errors.phone).toBeNull();
});

test('a refused value stays refused until it is changed', async () => {
  const form = open({ code: '123456' });
  act(() => form.current.setError('code', 'errors.otpMfaInvalid'));
  act(() => void form.current.checkField('code'));
  expect(answers).toHaveLength(0);
  act(() => form.current.change('code', '654321'));
  act(() => void form.current.checkField('code'));
  expect(answers).toHaveLength(1);
});
