import { links } from '@/platform/links';

import { settings } from '../settings';
import {
  addUrlParams,
  bindWebSiteLinks,
  checkedNoLeadingSlashUrl,
  goToPredefinedUrl,
  isWebSiteAddress,
  openExternalLink,
  parseObjectToParams,
} from './links';

jest.mock('../settings', () => ({ settings: { WEB_DOMAIN: 'https://tav.example:8080/site/' } }));

const SITE = settings.WEB_DOMAIN;

test.each([
  [`${SITE}recipes/5?from=mail`, true],
  ['https://tav.example:8080/site', true],
  ['HTTPS://TAV.example:8080/site/', true],
  ['http://tav.example:8080/site/recipes/5', false],
  ['https://tav.example/site/recipes/5', false],
  ['https://tav.example:8080/sites/', false],
  ['https://tav.example:8080/site/../admin', false],
  [`https://other.example/?next=${SITE}recipes/5`, false],
  ['https://tav.example:8080@other.example/site/', false],
  ['recipes/5', false],
  ['', false],
])('the address "%s" is a page of the web site: %p', (address, isPage) => {
  expect(isWebSiteAddress(address)).toBe(isPage);
});

test('pages of the web site open inside the app, all others outside', () => {
  const openInside = jest.fn();
  const openOutside = jest.spyOn(links, 'open').mockRejectedValue(new Error('No browser'));
  bindWebSiteLinks(openInside);

  openExternalLink(`${SITE}recipes/5`);
  goToPredefinedUrl('/recipes/6');
  goToPredefinedUrl(`${SITE}recipes/7`);
  goToPredefinedUrl('https://other.example/');
  goToPredefinedUrl('');

  expect(openInside.mock.calls).toEqual([[`${SITE}recipes/5`], [`${SITE}recipes/6`], [`${SITE}recipes/7`]]);
  expect(openOutside.mock.calls).toEqual([['https://other.example/']]);
});

test('queries', () => {
  expect(addUrlParams('a.jpg?s=1', ['t=5'])).toBe('a.jpg?s=1&t=5');
  expect(addUrlParams('a.jpg', ['t=5', 'u=6'])).toBe('a.jpg?t=5&u=6');
  expect(addUrlParams('a.jpg')).toBe('a.jpg');
  expect(addUrlParams('', ['t=5'])).toBeUndefined();
  expect(parseObjectToParams({ b: 'x y', a: 1 })).toBe('b=x y&a=1');
  expect(checkedNoLeadingSlashUrl('//a/')).toBe('/a/');
});
