/*
 * Keeps the payment cards and delivery addresses of members and answers the place lists for the
 * address form. Cards and addresses lie in two lists for each world, with every entry tied to its
 * owner's id. Requests by a member go through mine, which narrows a list to that member's things.
 * A new card starts unverified and changes state when its verification page is opened.
 */
import type { DeliveryAddress, PaymentCard } from '@/foundation/records/delivery';

import { done, found, html, refuse, signedIn } from '../answers';
import { places } from '../data/places';
import { newToken } from '../newToken';
import type { Call, Routes } from '../routes';
import { kept } from '../world';

/**
 * Holds the owner beside the record instead of inside it, so that the answers carry the bare
 * record without the owner's id.
 */
interface Owned<Thing> {
  owner: number;
  thing: Thing;
}

const addresses = kept((): Owned<DeliveryAddress>[] => []);
const cards = kept((): Owned<PaymentCard>[] => []);

/**
 * The array is new but the things in it are the stored ones, so a change to one of them is kept.
 */
const mine = <Thing>(call: Call, list: Owned<Thing>[]) => {
  const { id } = signedIn(call);
  return list.filter(({ owner }) => owner === id).map(({ thing }) => thing);
};

/**
 * Looks for the very object, not an equal one. The thing must be in the list: otherwise the index
 * would be -1 and splice would take out the last entry.
 */
const remove = <Thing>(list: Owned<Thing>[], thing: Thing) => {
  list.splice(
    list.findIndex((one) => one.thing === thing),
    1,
  );
};

/**
 * Searches the member's own addresses, so somebody else's id is treated like an unknown one.
 */
const findAddress = (call: Call) =>
  found(mine(call, addresses(call.world)).find(({ entity_id }) => String(entity_id) === call.params.id));

/**
 * Goes over all addresses of the member and sets or clears each, which leaves the chosen one as
 * the single default.
 */
const makeDefault = (call: Call, chosen: DeliveryAddress) => {
  for (const address of mine(call, addresses(call.world))) address.field_p_c_default = address === chosen;
};

/** Writes what the address form sends. */
const write = (address: DeliveryAddress, form: any) => {
  // The form may send a key of places or a name; a key is replaced by its name and other text is
  // kept.
  const region = places[form.region]?.name ?? form.region;
  // Splits at the first blank: "Ana Maria Cruz" gives "Ana" as the given name and "Maria Cruz" as
  // the family name. A single word leaves the family name empty.
  const [given, ...family] = String(form.full_name ?? '').split(' ');
  Object.assign(address, {
    field_p_c_full_name: form.full_name,
    field_p_c_email: form.email,
    field_p_c_mobile_number: { title: form.phone },
    field_p_c_region_address: region,
    field_province: form.province,
    field_p_c_full_address: [form.address_line1, form.barangay, form.municipality, form.province, form.postal_code]
      .filter(Boolean)
      .join(', '),
    address: {
      given_name: given,
      family_name: family.join(' '),
      address_line1: form.address_line1,
      address_line2: form.address_line2,
      postal_code: form.postal_code,
      locality: form.municipality,
      dependent_locality: form.barangay,
    },
  });
};

/**
 * By the first digit of the card number; a digit not listed here counts as visa.
 */
const BRANDS: Record<string, string> = { 3: 'jcb', 4: 'visa', 5: 'master-card' };

/** Saved cards and delivery addresses. */
export const delivery: Routes = {
  'GET /commerce/api/payments/cards': (call) => mine(call, cards(call.world)),
  'POST /commerce/api/payments/cards': (call) => {
    const { id: owner } = signedIn(call);
    const number = String(call.body.card?.number ?? '');
    // The provider says no inside a good answer.
    if (!/^\d{15,16}$/.test(number)) {
      return { code: '2553', parameters: [{ description: 'The card number is invalid.' }] };
    }
    const cardTokenId = newToken();
    // Keeps the number masked only, with its first six and last four digits: 5234567890123456
    // becomes 523456******3456 with the type master-card.
    const thing: PaymentCard = {
      cardTokenId,
      maskedPan: `${number.slice(0, 6)}******${number.slice(-4)}`,
      cardType: BRANDS[number[0]!] ?? 'visa',
      state: 'PREVERIFICATION',
      verificationUrl: `/site/cards/${cardTokenId}/verify`,
    };
    cards(call.world).push({ owner, thing });
    return thing;
  },
  'DELETE /commerce/api/payments/cards': (call) => {
    const { cardToken } = call.body;
    // The token is sought among the member's own cards, and found stands before remove, which
    // needs a thing that is in the list.
    remove(cards(call.world), found(mine(call, cards(call.world)).find((card) => card.cardTokenId === cardToken)));
    return done();
  },
  // The bank's page: looking at it is enough.
  'GET /site/cards/:token/verify': ({ world, params }) => {
    // Searches the cards of all owners by token, since this page does not ask who is signed in.
    found(cards(world).find(({ thing }) => thing.cardTokenId === params.token)).thing.state = 'VERIFIED';
    return html('<h1>Your card is verified</h1>');
  },
  'GET /commerce/api/delivery/profile/list': (call) => ({ data: mine(call, addresses(call.world)) }),
  'POST /commerce/api/delivery/address/add': (call) => {
    const { id: owner } = signedIn(call);
    if (!call.body.full_name || !call.body.address_line1) throw refuse(422, 'The address is not complete.');
    const thing: DeliveryAddress = { entity_id: 5501 + addresses(call.world).length, field_p_c_default: false };
    write(thing, call.body);
    addresses(call.world).push({ owner, thing });
    // Must follow the push, because makeDefault reaches stored addresses only; before it, the old
    // default would be cleared and the new address not set.
    if (call.body.default) makeDefault(call, thing);
    return done();
  },
  'PATCH /commerce/api/delivery/profile/:id': (call) => {
    const address = findAddress(call);
    // Without a full name the form is not written, so a request that sends only "default" leaves
    // the other fields alone.
    if (call.body.full_name) write(address, call.body);
    if (call.body.default) makeDefault(call, address);
    return done();
  },
  'DELETE /commerce/api/delivery/profile/:id': (call) => {
    remove(addresses(call.world), findAddress(call));
    return done();
  },
  'GET /commerce/api/locations/ph': ({ query }) => {
    // Each level needs the ones above it: no region lists the regions, a region its provinces, a
    // province its municipalities, and a municipality its barangays.
    const [region, province, municipality] = ['region', 'province', 'municipality'].map((name) => query.get(name));
    if (!region) return Object.fromEntries(Object.entries(places).map(([key, { name }]) => [key, name]));
    const provinces = found(places[region]).provinces;
    if (!province) return { province_list: Object.keys(provinces) };
    const municipalities = found(provinces[province]);
    if (!municipality) return { municipality_list: Object.keys(municipalities) };
    return { barangay_list: found(municipalities[municipality]) };
  },
};
