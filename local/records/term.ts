import { type Term, termOf, type Vocabulary } from '../data/terms';
import { media } from './picture';

const reference = ({ id, name }: Term) => ({ entity_id: String(id), tid: String(id), name });

/** The terms of one vocabulary among those of a recipe or article. */
export const termRecords = (ids: number[], vocabulary: Vocabulary) =>
  ids
    .map((id) => termOf(id)!)
    .filter((term) => term.vocabulary === vocabulary)
    .map(reference);

/** A term as lists of options show it. */
export const asOption = (term: Term) => ({
  ...reference(term),
  description: term.description ?? '',
  expansion: 0,
  field_icon: term.icon ? media(term.icon, '?plain&w=120&h=120') : undefined,
});
