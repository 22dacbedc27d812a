import { contactOf } from './contactOf';

const JAPAN = { name: 'Japan', field_dial_code: '+81' };

test.each([
  ['Maria@tav.example', undefined, { email: 'Maria@tav.example', phone: '' }],
  ['9171234567', undefined, { email: '', phone: '+639171234567' }],
  ['9171234567', JAPAN, { email: '', phone: '+819171234567' }],
  ['+639171234567', JAPAN, { email: '', phone: '+639171234567' }],
])('%s is sent to the service as', (username, country, contact) => {
  expect(contactOf(username, country)).toEqual(contact);
});
