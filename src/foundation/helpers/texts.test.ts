/*
 * Pins the edge cases of small text, name and value helpers by comparing plain inputs with
 * expected results. The helpers are called directly, without mocks or shared state.
 */
import { compareVersion } from './compareVersion';
import { convertStringToBoolean, getBoolValue, isBookmarked, isLiked } from './marks';
import { analyzeName, capitalizeLetter, getNameUser } from './people';
import { detectStringDiffer, hasHTMLTag, replaceAllText } from './strings';
import { checkKeyInObject, isEmpty, parseJSON } from './values';

// Parts compare as numbers, so 10 beats 9 where text order would say otherwise. A longer version
// beats its own beginning, and a word beats a number in the same place.
test.each([
  ['1.10', '1.9', 1],
  ['1.0', '1', 1],
  ['1', '1.0', -1],
  ['1.0.1', '1.0.1', 0],
  ['1.0.beta', '1.0.1', 1],
  ['1.0.1', '1.0.beta', -1],
  ['1.0.alpha', '1.0.beta', -1],
])('version %s against %s gives %i', (one, other, order) => {
  expect(compareVersion(one, other)).toBe(order);
});

// Ranges leave out their end: from "Hello" to "Heo", [2, 4] is the "ll" that went and [2, 2] an
// empty place. Among equal letters the change counts as the last: "aa" to "aaa" adds at 2.
test.each([
  ['Hello', 'Hello!', '!', [5, 5], [5, 6]],
  ['Hello', 'Heo', '', [2, 4], [2, 2]],
  ['Hi @an there', 'Hi @Ana there', 'Ana', [4, 6], [4, 7]],
  ['aa', 'aaa', 'a', [2, 2], [2, 3]],
  ['aaa', 'aa', '', [2, 3], [2, 2]],
  ['same', 'same', '', [4, 4], [4, 4]],
  ['', 'new', 'new', [0, 0], [0, 3]],
])('from "%s" to "%s" the text "%s" came in', (before, after, inserted, [start, end], [newStart, newEnd]) => {
  expect(detectStringDiffer(before, after)).toEqual([inserted, { start, end }, { start: newStart, end: newEnd }]);
});

test('names of people', () => {
  expect(getNameUser({ field_u_alias: '', field_first_name: 'Ana' })).toBe('Ana');
  expect(getNameUser(null)).toBe('No Name');
  expect(analyzeName('Ana')).toEqual({ given: 'Ana' });
  expect(analyzeName('Ana Cruz')).toEqual({ given: 'Ana', family: 'Cruz' });
  // The last word is the family name, the one before it the given name, and the rest the middle.
  expect(analyzeName('Maria Luz Clara Santos')).toEqual({ given: 'Clara', family: 'Santos', middle: 'Maria Luz' });
  expect(analyzeName('')).toBeUndefined();
  expect(capitalizeLetter('ñam ñam')).toBe('Ñam ñam');
});

test('yes and no as the services write them', () => {
  expect(['True', 'TRUE', 'yes', undefined].map(getBoolValue)).toEqual([true, true, false, false]);
  // Unlike `getBoolValue`, this one doesn't know "TRUE". A text it doesn't know gives undefined,
  // and what is not text comes back as it is.
  expect(['True', '1', 'false', '0', 'yes', 'TRUE', true, 5].map(convertStringToBoolean)).toEqual([
    true,
    true,
    false,
    false,
    undefined,
    undefined,
    true,
    5,
  ]);
  expect(['True', 'true', true].map((is_saved) => isBookmarked({ is_saved }))).toEqual([true, false, false]);
  expect([1, '1', true, 0].map((is_liked) => isLiked({ is_liked }))).toEqual([true, true, false, false]);
});

test('values that hold nothing, and texts that are searched', () => {
  // `Object.keys(5)` is an empty list, so even a number other than 0 counts as empty.
  expect([undefined, 0, 5, '', [], {}].every(isEmpty)).toBe(true);
  expect(['a', [0], { a: undefined }].some(isEmpty)).toBe(false);
  expect(checkKeyInObject({ a: undefined }, 'a')).toEqual({ a: undefined });
  expect(checkKeyInObject({ a: 1 }, 'toString')).toBeUndefined();
  expect([parseJSON('{"a":1}'), parseJSON('{a}'), parseJSON(undefined)]).toEqual([{ a: 1 }, null, null]);
  // In a plain `replace`, `$&` would stand for the match; here it has to arrive as written.
  expect(replaceAllText('a.b.c', { searchVal: '.', replaceVal: '$&' })).toBe('a$&b$&c');
  expect([hasHTMLTag('<script>'), hasHTMLTag('<b>'), hasHTMLTag('')]).toEqual([true, false, false]);
});
