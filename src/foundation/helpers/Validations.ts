import { isNonEmptyArray } from './lists';

const FORBIDDEN_TAGS = 'script|iframe|object|embed|applet|style|link|meta|base|html|head|body';

const DAY = '(?:0[1-9]|[12]\\d|3[01])';
const MONTH = '(?:0[1-9]|1[0-2])';

/**
 * Patterns for what is typed into fields and for what the servers send. None of them is global: such a pattern
 * remembers where it stopped, and the next test would start there.
 */
export const Validations = {
  VALID_EMAIL:
    /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/i,
  /** Mobile numbers too, so "+" counts. */
  VALID_NUMBERIC: /^[\d+]+$/,
  /** Without the country code. */
  PHILIPPINES_PHONE_FORMAT: /^\d{10}$/,

  VALID_PASSWORD: /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[!@#$%^&*])[a-zA-Z\d!@#$%^&*]{8,15}$/,
  AT_LEAST_ONE_UPPERCASE: /[A-Z]/,
  AT_LEAST_ONE_LOWERCASE: /[a-z]/,
  AT_LEAST_ONE_NUMBER: /\d/,
  AT_LEAST_ONE_CHARACTER_IN: /[!@#$%^&*]/,
  PASSWORD_VALID_LENGTH: /^.{8,15}$/,
  PASSWORD_VALID_FORMAT: /^[a-zA-Z\d!@#$%^&*]+$/,

  /** Finds what does not belong into a name: a match means that the name is refused. */
  ONLY_TEXT: /[^a-zA-Z ]/,
  /** Like `ONLY_TEXT`, with dashes allowed. */
  VALID_NAME_WITH_DASH: /[^a-zA-Z -]/,
  /** Letters of English and Vietnamese, digits and blanks. */
  VALID_NAME: /^[a-z\d àáãạảăắằẳẵặâấầẩẫậèéẹẻẽêềếểễệđìíĩỉịòóõọỏôốồổỗộơớờởỡợùúũụủưứừửữựỳỵỷỹý]*$/i,
  /** Matches a text that neither starts nor ends with white space. */
  START_OR_END_WITH_WHITESPACE: /^\S+(?:\s+\S+)*$/,

  /** A mention as it is stored: its kind, id and title. */
  MENTION_FORMAT: /\[[a-zA-Z\d]+\|\d+\|[^[\]]+\]/,
  VALID_HTML: /<\/?[a-z][^]*>/i,
  /** Markup that a member may not write. */
  VALID_INPUT_HTML_TAG: new RegExp(`<\\s*(?:${FORBIDDEN_TAGS}|!doctype)[^>]*>|</\\s*(?:${FORBIDDEN_TAGS})\\s*>`, 'i'),
  /** The first group is the id of the video. */
  YOUTUBE_VIDEO_URL_FORMAT:
    /^(?:https?:\/\/)?(?:www\.)?(?:m\.)?(?:youtube\.com|youtu\.be)\/(?:watch\?v=|embed\/|shorts\/)?([^\s&]+)/,
  PERCENTAGE_FORMAT: /\d{1,3}(?:\.\d{1,2})?%$/,

  DATE_CHAR_ALLOW: /^[\d/]+$/,
  /** DD/MM/YYYY, whether or not the month has that day. */
  DATE_FORMAT: new RegExp(`^${DAY}/${MONTH}/(?:19|20)\\d{2}$`),
  // How far a date has been typed; "by hand" means a single digit closed with a slash.
  COMPLETED_DATE_DAY: new RegExp(`^${DAY}$`),
  COMPLETED_DATE_DAY_BY_HAND: /^[1-9]\/$/,
  COMPLETED_DATE_DAY_MONTH: new RegExp(`^${DAY}/${MONTH}$`),
  COMPLETED_DATE_DAY_MONTH_BY_HAND: new RegExp(`^${DAY}/[1-9]/$`),

  isValidEmail: (value: unknown) => Validations.VALID_EMAIL.test(String(value).toLowerCase()),
  /** Members sign in with their e-mail address or mobile number. */
  isValidUsername: (text: string) => Validations.VALID_EMAIL.test(text) || Validations.VALID_NUMBERIC.test(text),
  isValidURL: (text: string) => /^(?:https?|ftp):\/\/[^\s/$.?#].\S*$/i.test(text),
  isValidVideoYoutubeUrl: (text: string) => Validations.YOUTUBE_VIDEO_URL_FORMAT.test(text),
  isValidColor: (text?: string | null) => !!text && /^#(?:[\da-f]{3}){1,2}$/i.test(text),
  /** Whether a server has answered with a page in place of data. */
  isHtmlPage: (value: unknown) => typeof value === 'string' && /^<html.*>/.test(value),
  isNonEmptyArray,
};
