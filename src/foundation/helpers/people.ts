import type { UserIdpData } from '../records/people';
import { DateTimeHelper } from './DateTimeHelper';

type Names = Pick<Partial<UserIdpData>, 'field_u_alias' | 'field_first_name' | 'field_last_name'>;

/** The name under which a person is shown. */
export const getNameUser = (user?: Names | null) => user?.field_u_alias || user?.field_first_name || 'No Name';

export const getFullNameUser = (user?: Names | null) =>
  `${user?.field_first_name ?? ''} ${user?.field_last_name ?? ''}`;

interface NameParts {
  given?: string;
  middle?: string;
  family?: string;
}

/** Takes a full name apart: the last word is the family name, the one before it the given name. */
export const analyzeName = (fullName?: string | null): NameParts | undefined => {
  if (!fullName) return undefined;
  const words = fullName.split(' ');
  if (words.length === 1) return { given: fullName };
  const [given, family] = words.slice(-2);
  return { given, family, ...(words.length > 2 && { middle: words.slice(0, -2).join(' ') }) };
};

export const capitalizeLetter = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '');

const AGE_RANGES = [
  { from: 65, range: '65+' },
  { from: 55, range: '55-64' },
  { from: 45, range: '45-54' },
  { from: 35, range: '35-44' },
  { from: 25, range: '25-34' },
  { from: 18, range: '18-24' },
] as const;

/** The age bracket of a birthday written as YYYY-MM-DD. */
export const calculateAgeRange = (birthday: string) => {
  const age = DateTimeHelper.yearsSince(DateTimeHelper.parseString(birthday, 'YYYY-MM-DD'));
  return AGE_RANGES.find(({ from }) => age >= from)?.range ?? 'unknown';
};
