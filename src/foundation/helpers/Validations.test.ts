import { Validations } from './Validations';

type Pattern = {
  [Name in keyof typeof Validations]: (typeof Validations)[Name] extends RegExp ? Name : never;
}[keyof typeof Validations];

/** What each pattern finds, and what it doesn't. */
const CASES: Partial<Record<Pattern, [string[], string[]]>> = {
  VALID_EMAIL: [
    ['ana@example.com', 'ana.b+c@mail.example.ph', 'ANA@EXAMPLE.COM', '"ana b"@example.com', 'ana@[127.0.0.1]'],
    ['ana', 'ana@example', 'ana..b@example.com', 'ana b@example.com', 'ana@example.c', ' ana@example.com'],
  ],
  VALID_NUMBERIC: [
    ['639171234567', '+63'],
    ['', '917-123', 'abc'],
  ],
  PHILIPPINES_PHONE_FORMAT: [['9171234567'], ['917123456', '91712345678', '+917123456']],
  VALID_PASSWORD: [
    ['Abcdef1!', 'Abcdefghijkl12!'],
    ['Abcde1!', 'Abcdefghijklm12!', 'abcdef1!', 'Abcdefg!', 'Abcdefg1', 'Abcdef1!?'],
  ],
  PASSWORD_VALID_LENGTH: [
    ['12345678', '123456789012345'],
    ['1234567', '1234567890123456'],
  ],
  PASSWORD_VALID_FORMAT: [['a!'], ['', 'a b', 'é']],
  ONLY_TEXT: [
    ['Ana1', 'Ana-Lisa', 'Peña'],
    ['Ana Lisa', ''],
  ],
  VALID_NAME_WITH_DASH: [['Ana1'], ['Ana-Lisa Cruz']],
  VALID_NAME: [
    ['', 'Phở bò 2', 'ĐỒ ĂN'],
    ['Peña', 'a_b', 'a!', 'a\nb'],
  ],
  START_OR_END_WITH_WHITESPACE: [
    ['a', 'two words'],
    ['', ' a', 'a ', 'a\n'],
  ],
  MENTION_FORMAT: [['Hi [user|12|Ana_Cruz]!'], ['[user|x|Ana]', '[user|12|]', '[user|12|A[b]']],
  VALID_HTML: [
    ['<p>Hi</p>', 'a <BR\n> b'],
    ['1 < 2 > 0', 'a > b', '<p'],
  ],
  VALID_INPUT_HTML_TAG: [
    ['<script>', '< IFRAME src="x">', 'a </ SCRIPT > b', '<header>', '<!DOCTYPE html>', '<link\nrel="x">'],
    ['<b>bold</b>', '<p>', 'script', '<script', '</!doctype>'],
  ],
  PERCENTAGE_FORMAT: [
    ['75%', '12.5%', '1000%', '12.345%'],
    ['75 %', '75%;', '%', '75'],
  ],
  DATE_CHAR_ALLOW: [
    ['1', '31/12/'],
    ['', '1-2'],
  ],
  DATE_FORMAT: [
    ['31/02/2000', '01/12/1999'],
    ['32/01/2000', '00/01/2000', '01/13/2000', '01/01/1899', '1/1/2000'],
  ],
  COMPLETED_DATE_DAY: [
    ['01', '31'],
    ['00', '32', '1/'],
  ],
  COMPLETED_DATE_DAY_BY_HAND: [['1/'], ['0/', '11']],
  COMPLETED_DATE_DAY_MONTH: [['31/12'], ['31/13', '31/1/']],
  COMPLETED_DATE_DAY_MONTH_BY_HAND: [['31/1/'], ['31/12', '31/0/']],
};

test.each(Object.entries(CASES))('%s', (name, [found, notFound]) => {
  const pattern = Validations[name as Pattern];
  // Each text twice: a pattern that remembers its position would miss the second time.
  expect([...found, ...found].filter((text) => !pattern.test(text))).toEqual([]);
  expect(notFound.filter((text) => pattern.test(text))).toEqual([]);
});

test.each([
  ['https://www.youtube.com/watch?v=abc123&t=5', 'abc123'],
  ['m.youtube.com/shorts/abc123', 'abc123'],
  ['https://youtu.be/abc123?si=x', 'abc123?si=x'],
  ['https://www.youtube.com/embed/abc123', 'abc123'],
  ['see https://youtu.be/abc123', undefined],
  ['https://video.example/watch?v=abc123', undefined],
])('the video of %s is %s', (address, id) => {
  expect(Validations.YOUTUBE_VIDEO_URL_FORMAT.exec(address)?.[1]).toBe(id);
});

test('tells users, addresses, colours and server pages', () => {
  const { isValidUsername, isValidURL, isValidColor, isHtmlPage } = Validations;
  expect(['ana@example.com', '+639171234567', 'ana'].map(isValidUsername)).toEqual([true, true, false]);
  expect(['HTTPS://a.b', 'ftp://a.b/c d', 'https://.a', 'a.b', 'javascript:alert(1)'].map(isValidURL)).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
  expect(['#fff', '#00CCff', '#ffff', 'red', ''].map(isValidColor)).toEqual([true, true, false, false, false]);
  expect(['<html lang="en">\n', '<html\n>', '<HTML>', {}].map(isHtmlPage)).toEqual([true, false, false, false]);
});
