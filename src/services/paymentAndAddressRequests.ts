/*
 * Keeps payment cards and delivery addresses through `EcomApi`, and looks up places level by
 * level. Reading and adding cards passes through `accepted`, which turns a refusal inside a good
 * answer into a rejected promise; the other calls do not look for those codes. For places,
 * `levelOf` names the level to ask for, and that name also decides how the answer is read.
 */
import type { ApiError } from '@/foundation/records/api';
import type {
  AddCardPayload,
  AddressSubmitPayload,
  DeliveryAddress,
  LocationLevel,
  LocationOption,
  PaymentCard,
} from '@/foundation/records/delivery';
import type { EntityId } from '@/foundation/records/paging';

import { toDone, toList, toRecord } from './answers';
import { ApiEndPoint } from './ApiEndPoint';
import { EcomApi } from './clients';
import { pathOf } from './http/addresses';

/** Refusals of the payment provider, which come inside good answers. */
const REFUSALS = ['PY0029', '2553'];

interface CardReply extends PaymentCard {
  code?: string;
  parameters?: { description?: string }[];
}

/**
 * Called inside `then`, so its throw reaches the caller as a rejection. A body with code '2553'
 * rejects with that code and the first parameter's description, or an undefined message when there
 * is none. Codes outside `REFUSALS` pass through as part of the reply.
 */
const accepted = <Reply extends object>(body: unknown): Reply => {
  const reply = toRecord<Reply>(body);
  const { code, parameters } = reply as Partial<CardReply>;
  if (code && REFUSALS.includes(code)) throw { code, message: parameters?.[0]?.description } satisfies ApiError;
  return reply;
};

interface Place {
  region?: string;
  province?: string;
  municipality?: string;
}

/**
 * The deepest filled field wins, whatever stands above it: a region alone gives 'province', a
 * region with a province gives 'municipality', and no field at all gives the empty level, which
 * stands for the regions.
 */
const levelOf = ({ region, province, municipality }: Place): LocationLevel => {
  if (municipality) return 'barangay';
  if (province) return 'municipality';
  return region ? 'province' : '';
};

/** Saved payment cards and delivery addresses. */
export const paymentAndAddressRequests = {
  getCards: () => EcomApi.get(ApiEndPoint.card).then((body) => toList<PaymentCard>(accepted(body))),
  addCard: (card: AddCardPayload) => EcomApi.post(ApiEndPoint.card, card).then(accepted<PaymentCard>),
  deleteCard: (cardToken: string) => EcomApi.deleteWithBody(ApiEndPoint.card, { cardToken }).then(toDone),

  // An answer without `data` counts as an empty list.
  getAddress: () =>
    EcomApi.get(ApiEndPoint.getAddress).then((body) =>
      toList<DeliveryAddress>(toRecord<{ data?: unknown }>(body).data ?? []),
    ),
  addAddress: (address: AddressSubmitPayload) => EcomApi.post(ApiEndPoint.addAddress, address).then(toDone),
  // The body may be `{ default: true }` alone, so an address can become the default without its
  // other fields being sent again.
  editAddress: (id: EntityId, address: AddressSubmitPayload | { default: true }) =>
    EcomApi.patch(pathOf(ApiEndPoint.editAddress, { id }), address).then(toDone),
  deleteAddress: (id: EntityId) => EcomApi.deleteWithBody(pathOf(ApiEndPoint.deleteAddress, { id })).then(toDone),

  /** What lies in a place, one level down: the regions, or what a region, province or municipality is made of. */
  getLocation: async (place: Place = {}): Promise<[LocationOption[], LocationLevel]> => {
    const level = levelOf(place);
    const { region, province, municipality } = place;
    const body = toRecord<Record<string, unknown>>(
      await EcomApi.get(ApiEndPoint.getLocation, { region, province, municipality }),
    );
    // Regions come as an object of ids and names, so the two stay apart. The levels below are
    // plain lists of names, where the name serves as id too: for a region alone the level is
    // 'province' and the names are read from `province_list`.
    if (!level) return [Object.entries(body).map(([id, name]) => ({ id, name: String(name) })), level];
    return [toList<string>(body[`${level}_list`]).map((name) => ({ id: name, name })), level];
  },
};
