import { Answer, found, refuse } from '../answers';
import { newToken } from '../newToken';
import { products } from '../records/product';
import type { Call, Routes } from '../routes';
import { kept } from '../world';

/** Variation id to quantity, by whose cart it is: "member 1" or "guest TOKEN". */
export const carts = kept(() => new Map<string, Map<string, number>>());

const COOKIE = 'cart-session';
const sessionOf = ({ headers }: Call) =>
  String(headers['commerce-cart-token'] ?? '') || new RegExp(`${COOKIE}=([\\w-]+)`).exec(headers.cookie ?? '')?.[1];

/** The cart of this request. What a guest has put into a cart joins the member's own with the first request as a member. */
export const cartOf = (call: Call) => {
  const all = carts(call.world);
  const token = sessionOf(call);
  const guest = all.get(`guest ${token}`) ?? new Map<string, number>();
  if (!call.member) {
    if (!token) throw refuse(403, 'This request needs a cart session.');
    all.set(`guest ${token}`, guest);
    return guest;
  }
  const key = `member ${call.member.id}`;
  const own = all.get(key) ?? new Map<string, number>();
  all.set(key, own);
  guest.forEach((quantity, id) => own.set(id, (own.get(id) ?? 0) + quantity));
  all.delete(`guest ${token}`);
  return own;
};

const orderItem = (id: string, quantity: number) => ({
  quantity: String(quantity),
  purchased_entity: { commerce_entity_id: id },
});

export const cart: Routes = {
  // The token lies in a cookie too, by which the service knows the guest's cart again after the sign-in.
  'GET /commerce/api/cart-session-token': (call) => {
    const known = sessionOf(call);
    const token = known && carts(call.world).has(`guest ${known}`) ? known : newToken();
    if (token !== known) carts(call.world).set(`guest ${token}`, new Map());
    return new Answer(200, token, {
      'Content-Type': 'application/json',
      'Set-Cookie': `${COOKIE}=${token}; Path=/commerce/; HttpOnly; SameSite=Lax`,
    });
  },
  'GET /commerce/cart': (call) => {
    const lines = [...cartOf(call)].map(([id, quantity]) => orderItem(id, quantity));
    return lines.length > 0 ? [{ order_items: lines }] : [];
  },
  'POST /commerce/cart/add': (call) => {
    if (!Array.isArray(call.body)) throw refuse(422, 'The cart takes a list of items.');
    const lines = cartOf(call);
    return call.body.map(({ purchased_entity_id, quantity }) => {
      const count = Number(quantity);
      if (!(count > 0)) throw refuse(422, 'The quantity is not valid.');
      const id = String(purchased_entity_id);
      const size = found(
        products(call.world)
          .flatMap(({ sizes }) => sizes)
          .find((one) => String(one.id) === id),
      );
      if (size.soldOut) throw refuse(422, 'This product is sold out.');
      lines.set(id, (lines.get(id) ?? 0) + count);
      return orderItem(id, count);
    });
  },
};
