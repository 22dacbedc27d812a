/*
 * Answers four read-only forum routes from constant data, without asking for a sign-in or changing
 * anything.
 */
import { found } from '../answers';
import { forumQuestions, getStarted, guidelines } from '../data/forumPages';
import { picture } from '../records/picture';
import type { Routes } from '../routes';

/**
 * List and detail share this shape. Ids go out as strings, and the detail route compares them as
 * strings too.
 */
const asRecord = ({ id, title, icons, body }: (typeof guidelines)[number]) => ({
  entity_id: String(id),
  title,
  body,
  field_n_g_image: picture(icons),
});

/** The community's own pages: first steps, questions, guidelines. */
export const forumPages: Routes = {
  'GET /forum/api/forum/get-started': () => getStarted,
  'GET /forum/api/forum/faqs': () => forumQuestions,
  'GET /forum/api/forum/guidelines': () => guidelines.map(asRecord),
  'GET /forum/api/forum/guideline/:id': ({ params }) =>
    asRecord(found(guidelines.find(({ id }) => String(id) === params.id))),
};
