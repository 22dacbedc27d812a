import { en } from '../texts/en';
import { I18n } from '../texts/I18n';
import { AppConstants } from '../constants/AppConstants';
import { checkAccountBlocked, checkTokenExpired, getErrorMessage } from './errors';

const GENERIC = AppConstants.UNKNOW_ERROR_MESSAGE;
const SERVER_PROBLEM = 'There may be a problem with the server. Please try again!';

beforeAll(() => I18n.bind({ translations: () => ({ en }), locale: () => 'en' }));

const circular: { self?: object } = {};
circular.self = circular;

test.each<[string, unknown, string]>([
  ['a text', 'Invalid Code', 'Invalid Code'],
  ['nothing', undefined, GENERIC],
  ['an empty text', '', GENERIC],
  ['an empty record', {}, GENERIC],
  ['an empty message', { message: '' }, GENERIC],
  ['a record without a message', { code: 7 }, '{"code":7}'],
  ['a message inside a message', { message: { message: 'No such recipe' } }, 'No such recipe'],
  ['a message of an unknown shape', { message: { detail: [1] } }, GENERIC],
  ['a message in a list', { message: ['Too many tries'] }, 'Too many tries'],
  ['a record that is no JSON', circular, GENERIC],
  ['a code for programs', { message: 'no_internet_connection', status: 500 }, SERVER_PROBLEM],
  ['a thrown error', new Error('Network Error'), 'Network Error'],
  [
    'a refused field',
    { message: 'Bad request', errors: { title: ' is too long', body: ' is empty' } },
    'Bad request Your title is too long. Please try again.',
  ],
  [
    'a refused picture',
    { message: 'Bad request', errors: { title: 'Your image is too big' } },
    'Bad request Your image is too big. Please try again.',
  ],
  ['a refused field in a list', { errors: { title: [' is taken'] } }, 'Your title is taken. Please try again.'],
  ['no refused field', { message: 'Bad request', errors: {} }, 'Bad request'],
  ['a post with a bad word', { message: 'Your post contains `darn`' }, 'contains the "darn"'],
])('says what went wrong: %s', (_, error, text) => {
  expect(getErrorMessage(error)).toBe(text);
  expect(getErrorMessage(text)).toBe(text);
});

test('tells a lost session and a blocked account from other refusals', () => {
  expect(checkTokenExpired({ data: { message: 'The permission is required.' } })).toBe(true);
  expect(checkTokenExpired({ data: { message: 'X-CSRF-Token request header is missing' } })).toBe(true);
  expect(checkTokenExpired({ data: { message: ['permission is required.'] } })).toBe(false);
  expect(checkTokenExpired({ data: '<html>' })).toBe(false);
  expect(checkAccountBlocked({ message: 'Your account is temporarily blocked until 5 pm' })).toBe(true);
  expect(checkAccountBlocked({ message: 'Wrong password' })).toBe(false);
});
