/*
 * Answers lists, search, details and viewer counts of cooking events. The events are made once
 * from samples and kept with the world, so a changed viewer count shows up in later answers. Lists
 * and search share one short record, and the detail page extends it with channel fields, the
 * recipe's ingredients and four products.
 */
import type { ForumEvent } from '@/foundation/records/forum';

import { done, found, page } from '../answers';
import { type CookingEvent, events as samples } from '../data/events';
import { isMarked } from '../marks';
import { asAuthor } from '../members';
import { picture } from '../records/picture';
import { pollRecord } from '../records/poll';
import { productRecord, products } from '../records/product';
import { recipeDetail, recipes } from '../records/recipe';
import type { Call, Routes } from '../routes';
import { kept, stock } from '../world';
import { hasWords } from '../hasWords';

/**
 * The number makes ids and titles distinct: number 3 gives the id 60003 and a title that ends in
 * "3".
 */
const all = kept((world) =>
  stock(world, samples(), (event, number) => ({ ...event, id: 60_000 + number, title: `${event.title} ${number}` })),
);

/**
 * Compares ids as text because path parameters are text, and gives the stored event, which the
 * counting route changes directly.
 */
const find = ({ world, params }: Call) => found(all(world).find(({ id }) => String(id) === params.id));

/**
 * The live field is sent as 1 or 0, but the two marks as the texts "true" and "false". An event
 * without a poll gets an undefined poll field.
 */
const eventItem = (call: Call, event: CookingEvent): ForumEvent => ({
  entity_id: String(event.id),
  title: event.title,
  body: `<p>${event.about}</p>`,
  field_n_el_thumbnail: picture(event.icons, '?w=800&h=450'),
  field_n_el_start_time: event.start,
  field_is_live: Number(event.phase === 'live_now'),
  field_n_el_event_type: event.kind,
  field_n_el_count: event.viewers,
  field_host_user: { user_idp_data: [asAuthor(call.world, event.host)!] },
  uid: { field_last_name: 'Tav Kitchen', user_idp_id: String(event.host) },
  is_remind_event: String(isMarked(call, 'remind_event', event.id)),
  like_event: String(isMarked(call, 'like_event', event.id)),
  poll_detail_object: event.poll ? pollRecord(call, event.poll) : undefined,
});

/** With what the live screens need; the video channels themselves are an outside service's. */
const eventDetail = (call: Call, event: CookingEvent): ForumEvent => {
  // An event may match no recipe; its ingredients are then undefined and the rest of the detail is
  // still answered.
  const recipe = recipes(call.world).find(({ id }) => id === event.recipe);
  return {
    ...eventItem(call, event),
    field_channel_name: `event-${event.id}`,
    field_rtc_token_publisher: '',
    field_rtc_token_subscriber: '',
    field_uid_event: '1',
    field_uid_event_subscriber_for_host: '2',
    admin_live: 'false',
    field_n_el_ingredients: (recipe && recipeDetail(call, recipe).field_n_r_ingredients) as any,
    field_n_el_sale_products: products(call.world)
      .slice(0, 4)
      .map((product) => productRecord(call, product)),
  };
};

/**
 * Here the type is compared with the phase as stored, for example "upcoming_event". Without a
 * type, events of every phase pass.
 */
export const findEvents = (call: Call) => {
  const type = call.query.get('type');
  return all(call.world).filter(
    ({ title, phase }) => hasWords(title, call.query.get('word')) && (!type || phase === type),
  );
};

/**
 * The list route uses its own words for phases: "up_coming" in the query stands for the stored
 * "upcoming_event".
 */
const PHASES: Record<string, CookingEvent['phase']> = { live_now: 'live_now', up_coming: 'upcoming_event' };

/** Cooking events: lists, search, their pages and how many watch. */
export const events: Routes = {
  'GET /forum/api/event': (call) => {
    // An unknown or missing type gives undefined, which equals no stored phase, so the list is
    // empty.
    const phase = PHASES[call.query.get('type') ?? ''];
    return all(call.world)
      .filter((event) => event.phase === phase)
      .map((event) => eventItem(call, event));
  },
  'GET /forum/api/search/event': (call) => {
    // Filters before paging, so the pager counts the matches and not all events.
    const { results, pager } = page(findEvents(call), call.query);
    return { results: results.map((event) => eventItem(call, event)), pager };
  },
  'GET /forum/api/event/detail/:id': (call) => eventDetail(call, find(call)),
  'GET /forum/api/viewer/:id': (call) => ({ results: [{ field_n_el_count: find(call).viewers }] }),
  'PATCH /forum/api/event/count/:id': (call) => {
    const event = find(call);
    // The count is a change and not a total: 10 viewers and a count of -1 make 9. The result never
    // falls below 0, and a count that is not a number changes nothing.
    event.viewers = Math.max(0, event.viewers + (Number(call.body.count) || 0));
    return done();
  },
};
