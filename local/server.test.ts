/** @jest-environment node */
import { visit } from './testing';

type Visitor = Awaited<ReturnType<typeof visit>>;

let visitor: Visitor;
// Each test gets a fresh server, so carts, sessions and faults cannot leak from one into the next.
beforeEach(async () => {
  visitor = await visit();
});
afterEach(() => visitor.close());

/**
 * Flattens all carts into pairs of product id and quantity; quantities come back as strings.
 */
const inCart = async () =>
  (await visitor.ask('GET', '/commerce/cart?_format=json')).body.flatMap((cart: any) =>
    cart.order_items.map((item: any) => [item.purchased_entity.commerce_entity_id, item.quantity]),
  );

const add = (id: string, quantity: number) =>
  visitor.ask('POST', '/commerce/cart/add?_format=json', [{ purchased_entity_id: id, quantity }]);

test('a session lasts until sign-out, or until it is ended for everybody', async () => {
  const { ask, signIn, local, headers } = visitor;
  // No form token has been taken yet, so even the login is refused. The signIn helper takes one
  // first.
  expect(await ask('POST', '/identity/api/user/login', {})).toMatchObject({
    status: 403,
    body: { message: 'X-CSRF-Token request header is missing' },
  });
  expect(await signIn('maria@tav.example', 'wrong')).toMatchObject({ status: 401, body: { status: 0 } });
  expect(await signIn('lola@tav.example')).toMatchObject({ status: 400, body: { data: { last_accessed_time: '0' } } });

  await signIn();
  expect((await ask('GET', '/identity/api/user/info?t=1')).body.data.mail).toBe('maria@tav.example');
  await ask('POST', '/identity/api/user/logout', { fcm_token: '' });
  expect((await ask('GET', '/identity/api/user/info')).status).toBe(401);

  // A token that no longer counts is refused on every played route, so keeping it would also block
  // the requests of the next sign-in.
  delete headers.Authorization;
  await signIn();
  local.command('expire');
  expect((await ask('GET', '/identity/api/user/info')).status).toBe(401);
});

test("a guest's cart joins the member's", async () => {
  const { ask, signIn, headers } = visitor;
  await signIn();
  await add('10011', 1);
  // Without this header the following requests come from a guest.
  delete headers.Authorization;

  headers['Commerce-Cart-Token'] = (await ask('GET', '/commerce/api/cart-session-token')).body;
  await add('10011', 2);
  await add('10012', 1);
  expect(await inCart()).toEqual([
    ['10011', '2'],
    ['10012', '1'],
  ]);

  delete headers['Commerce-Cart-Token'];
  await signIn();
  // The member's 1 and the guest's 2 of 10011 make 3; 10012 was only in the guest's cart.
  const joined = [
    ['10011', '3'],
    ['10012', '1'],
  ];
  expect(await inCart()).toEqual(joined);
  // Asked twice, because reading the cart again must not add the guest's items a second time.
  expect(await inCart()).toEqual(joined);
});

test('it fails on purpose, and heals', async () => {
  const { ask, local } = visitor;
  const versions = () => ask('GET', '/identity/api/info/app-version');
  // The last number is how many requests fail: the first gets 500, the second goes through.
  local.command('fail /identity/api/info 500 1');
  expect((await versions()).status).toBe(500);
  expect((await versions()).status).toBe(200);

  // Status 0 cuts the connection without an answer, so the request itself rejects.
  local.command('fail /identity/api/info 0 1');
  await expect(versions()).rejects.toThrow();

  local.command('maintenance on');
  expect((await versions()).status).toBe(503);
  // The heartbeat reports maintenance in its own form, not with the 503 that other addresses get.
  expect(await ask('GET', '/identity/api/heartbeat/check')).toMatchObject({ status: 400, body: { status: false } });
  local.command('maintenance off');

  local.command('outage on');
  expect((await versions()).status).toBe(502);
  // This check still answers during an outage, since it is what reports it.
  expect((await ask('GET', '/site/api/check-server')).body).toEqual({ isDie: true });
  local.command('heal');
  expect((await versions()).status).toBe(200);
});
