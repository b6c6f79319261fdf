import { formatMultiplier } from './format-multiplier';

test.each([
  [2.344, '2.34x'],
  [1.999, '2x'],
  [4210, '4210x'],
  [undefined, 'x'],
])('a multiplier of %s reads %s', (multiplier, text) => expect(formatMultiplier(multiplier)).toBe(text));
