import { Validations } from './Validations';

export const replaceAllText = (text: string, { searchVal, replaceVal }: { searchVal: string; replaceVal: string }) =>
  text.split(searchVal).join(replaceVal);

/** Whether a text holds markup that a member may not write. */
export const hasHTMLTag = (text: string | null | undefined) => !!text && Validations.VALID_INPUT_HTML_TAG.test(text);

export interface TextRange {
  start: number;
  end: number;
}

/** What was typed or deleted: the inserted text, and the changed range in the old and in the new text. */
export const detectStringDiffer = (before: string, after: string): [string, TextRange, TextRange] => {
  const shorter = Math.min(before.length, after.length);
  let start = 0;
  while (start < shorter && before[start] === after[start]) start++;
  let same = 0;
  while (same < shorter - start && before.at(-1 - same) === after.at(-1 - same)) same++;
  const [oldEnd, newEnd] = [before.length - same, after.length - same];
  return [after.slice(start, newEnd), { start, end: oldEnd }, { start, end: newEnd }];
};
