/*
 * Sets and clears marks on entities for three services through one handler factory. Each request
 * is checked for a member, an entity and a flag name the service knows, and then ends in setMark
 * or clearMark. Saving content is the exception: it goes to folders.
 */
import { done, refuse, signedIn } from '../answers';
import { clearMark, setMark } from '../marks';
import { articles } from '../records/article';
import { removeFrom, saveInto } from '../records/folder';
import type { Call, Handler, Routes } from '../routes';

/** Which service takes which marks. */
const FLAGS = {
  content: 'recipe_cooked content_like social_interaction like_review report_review like_comment report_comment',
  commerce: 'favorite_product follow_store',
  forum: 'follow_user block_user join_group save_topic like_topic report_topic like_event remind_event join_event',
};

/** These may be sent again and again. */
const REPEATABLE = ['social_interaction', 'join_event'];

/**
 * The request gives only an id, so the kind is found by looking among the articles; an id that is
 * not there counts as a recipe.
 */
const kindOf = ({ world, body }: Call) =>
  articles(world).some(({ id }) => String(id) === String(body.entity_id)) ? 'article' : 'recipe';

const flag =
  (service: keyof typeof FLAGS, sets: boolean): Handler =>
  (call) => {
    const member = signedIn(call);
    const { flag_id: name, entity_id: id, collection_id: folderIds } = call.body;
    if (id === undefined) throw refuse(422, 'The request names no entity.');
    // Must come before the check of names, because content_save is not listed in FLAGS and would
    // be refused there.
    if (service === 'content' && name === 'content_save') {
      (sets ? saveInto : removeFrom)(call, member, kindOf(call), Number(id), folderIds);
      return done();
    }
    // Splitting the names compares whole words, so a mere part such as "like" does not pass.
    if (!FLAGS[service].split(' ').includes(name)) throw refuse(422, `This service knows no flag "${name}".`);
    try {
      (sets ? setMark : clearMark)(call, name, id, member);
    } catch (refusal) {
      // For the repeatable flags a refusal is swallowed and the request still answers well; for
      // others it is thrown on.
      if (!REPEATABLE.includes(name)) throw refusal;
    }
    return done();
  };

/** The one way to like, save, join, follow, block, remind or report. */
export const flags: Routes = {
  'POST /content/api/flag': flag('content', true),
  'POST /content/api/unflag': flag('content', false),
  'POST /commerce/api/flag': flag('commerce', true),
  'POST /commerce/api/unflag': flag('commerce', false),
  'POST /forum/api/flag': flag('forum', true),
  'POST /forum/api/unflag': flag('forum', false),
};
