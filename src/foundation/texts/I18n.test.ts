/*
 * Checks how unknown keys fall back to their own text and how placeholders are filled in a single
 * pass.
 */
import { en } from './en';
import { I18n } from './I18n';

beforeAll(() => I18n.bind({ translations: () => ({ en }), locale: () => 'en' }));

test('a key that the table lacks shows itself in words', () => {
  expect(I18n.t('a_key_nobody_knows')).toBe('a key nobody knows');
  // Every object inherits a `toString` function; the lookup accepts only text, so the key itself
  // comes back.
  expect(I18n.t('toString')).toBe('toString');
});

// Values may hold `$&` or another placeholder and still go in unchanged; a repeated placeholder is
// filled only at its first place.
test.each([
  ['Hello {name}!', { '{name}': '$& {x} $1' }, 'Hello $& {x} $1!'],
  ['{a} and {b}', { '{b}': '{a}', '{a}': '{b}' }, '{b} and {a}'],
  ['{n} of {n}', { '{n}': 3 }, '3 of {n}'],
  ['No place', { '{n}': 3 }, 'No place'],
])('%s is filled literally', (text, values, filled) => {
  expect(I18n.fill(text, values as Record<string, string>)).toBe(filled);
});
