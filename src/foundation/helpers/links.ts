import { links } from '@/platform/links';

import { settings } from '../settings';
import { Validations } from './Validations';

type OpenInside = (address: string) => void;

let openInside: OpenInside = () => {};

/** The navigation says how a page of the web site is opened as a screen. */
export const bindWebSiteLinks = (open: OpenInside) => {
  openInside = open;
};

const parse = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** Whether an address is a page of the app's own web site. */
export const isWebSiteAddress = (address: string) => {
  const [page, site] = [parse(address), parse(settings.WEB_DOMAIN)];
  return (
    !!page &&
    !!site &&
    page.protocol === site.protocol &&
    page.host === site.host &&
    `${page.pathname}/`.startsWith(`${site.pathname.replace(/\/$/, '')}/`)
  );
};

const originOf = (address: string) => {
  const page = parse(address);
  return page && `${page.protocol}//${page.host}`;
};

export const webSiteOrigin = () => originOf(settings.WEB_DOMAIN);

/** Whether scheme, host and port are the web site's own: only such pages may know who uses the app, and command it. */
export const hasWebSiteOrigin = (address: string) => {
  const origin = originOf(address);
  return origin !== undefined && origin === webSiteOrigin();
};

/** Opens a page of the web site as a screen, and any other address outside the app. */
export const openExternalLink = (address: string) => {
  if (isWebSiteAddress(address)) openInside(address);
  else void links.open(address).catch(() => undefined);
};

export const getLinkWeb = (path: string) => settings.WEB_DOMAIN + path;

export const getLinkRecipeDetail = (id: string | number) => getLinkWeb(`recipes/${id}`);

export const checkedNoLeadingSlashUrl = (path?: string | null) => path?.replace(/^\//, '') ?? '';

/** Opens an address from the servers, which may be a mere path of the web site. */
export const goToPredefinedUrl = (address?: string | null) => {
  if (!address) return;
  openExternalLink(Validations.isValidURL(address) ? address : getLinkWeb(checkedNoLeadingSlashUrl(address)));
};

/** Adds parts such as "t=5" to the query of an address. */
export const addUrlParams = (address?: string | null, params: readonly string[] = []) => {
  if (!address) return undefined;
  const [base, ...query] = address.split('?');
  const parts = [...query.join('?').split('&').filter(Boolean), ...params];
  return parts.length > 0 ? `${base}?${parts.join('&')}` : address;
};

/** The record as a query, without any encoding. */
export const parseObjectToParams = (values: Record<string, unknown>) =>
  Object.entries(values)
    .map(([key, value]) => `${key}=${value}`)
    .join('&');
