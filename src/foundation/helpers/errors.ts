import { AppConstants } from '../constants/AppConstants';
import { I18n } from '../texts/I18n';

/** A name for programs, such as "no_internet_connection". */
const BARE_CODE = /^[a-z0-9]+(_[a-z0-9]+)+$/i;

/** Finds the text in what the services put where a text belongs: a number, a list, or a record with another `message`. */
const findText = (value: unknown): string | undefined => {
  if (typeof value === 'string') return value;
  if (typeof value === 'number') return String(value);
  if (Array.isArray(value)) return findText(value[0]);
  return value && typeof value === 'object' ? findText((value as { message?: unknown }).message) : undefined;
};

const toJson = (value: unknown) => {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
};

const baseText = (error: unknown) => {
  if (typeof error === 'string') return error;
  if (!error || typeof error !== 'object') return undefined;
  const { message } = error as { message?: unknown };
  if (message !== undefined && message !== null) return findText(message);
  if ('errors' in error) return '';
  return Object.keys(error).length > 0 ? toJson(error) : undefined;
};

/** Which field was refused, and why. */
const fieldText = (error: unknown) => {
  const { errors } = (error ?? {}) as { errors?: unknown };
  const [first] = errors && typeof errors === 'object' ? Object.entries(errors) : [];
  const reason = first && findText(first[1]);
  if (!first || !reason) return '';
  const isWholeSentence = reason.includes('Your image') || reason.includes('Your video');
  return ` ${isWholeSentence ? '' : `Your ${first[0]}`}${reason}. Please try again.`;
};

/** The text that tells a person what went wrong, whatever shape the failure has. Such a text itself comes back as it is. */
export const getErrorMessage = (error: unknown): string => {
  const base = baseText(error) ?? AppConstants.UNKNOW_ERROR_MESSAGE;
  const readable = BARE_CODE.test(base) ? I18n.t('There_may_be_a_problem_with_the_server__Please_try_again!') : base;
  const text = (readable + fieldText(error))
    .replace('Your post', '')
    .trim()
    .replaceAll('`', '"')
    .replace(/contains(?! the)/g, 'contains the');
  return text || AppConstants.UNKNOW_ERROR_MESSAGE;
};

/** Why the content service refused to do something. What isn't a refusal gives the general text. */
export const getRefusalReason = (error: unknown): string => {
  const { message } = (error ?? {}) as { message?: { message?: unknown } | null };
  const reason = message?.message;
  return typeof reason === 'string' && reason ? reason : AppConstants.UNKNOW_ERROR_MESSAGE;
};

const SESSION_LOSS = ['X-CSRF-Token request header is missing', 'permission is required.'];

/** Whether a refusal means that the session is gone. */
export const checkTokenExpired = (response?: { data?: unknown } | null) => {
  const { message } = (response?.data ?? {}) as { message?: unknown };
  return typeof message === 'string' && SESSION_LOSS.some((sign) => message.includes(sign));
};

export const checkAccountBlocked = (error: unknown) =>
  getErrorMessage(error).includes('Your account is temporarily blocked');
