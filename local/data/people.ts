import type { Member } from '../members';

export const people: Member[] = [];
