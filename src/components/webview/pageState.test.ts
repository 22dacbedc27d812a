/*
 * Replays lists of steps through `pageReducer`, starting from `initialPages`, and compares the
 * outcome. The cases cover walking back, redirections before readiness, and the change from a
 * preparing page to the requested one.
 */
import { WebviewAction } from '@/foundation/constants/WebviewAction';

import { initialPages, pageReducer, type PageState, type Target } from './pageState';

type Step = Parameters<typeof pageReducer>[1];

const LIST = 'https://tav.example/orders';
const HOME = 'https://tav.example/';

/**
 * `follow` is an address the page went to by itself, `open` one the app asked for; only the first
 * is ignored while preparing.
 */
const follow = (url: string): Step => ({ type: WebviewAction.PushPage, url, isFollowed: true });
const open = (url: string): Step => ({ type: WebviewAction.PushPage, url });
const say: Step = { type: WebviewAction.ActionBeforeReady };
const ready: Step = { type: WebviewAction.ReadyWebview };
const back: Step = { type: WebviewAction.PopPage };

test.each<[string, Target, Step[], Partial<PageState>]>([
  ['links can be walked back', { initURL: LIST }, [say, ready, follow('b'), follow('c'), back], { source: 'b' }],
  [
    'a redirection on the way to the first page is no page to go back to',
    { initURL: LIST },
    [follow(LIST), follow('/en/orders'), say, ready, open('/en/orders/7')],
    { stackPage: ['/en/orders', '/en/orders/7'], source: '/en/orders/7' },
  ],
  [
    'the first page only prepares the storage, wherever it leads',
    { initURL: LIST, customInitSource: HOME },
    [follow(`${HOME}welcome`), say],
    { source: LIST, stackPage: [LIST], reports: 0, isReady: false },
  ],
  [
    'the page that was asked for reports for itself',
    { initURL: LIST, customInitSource: HOME },
    [say, follow(`${LIST}?page=1`), say, say],
    { source: `${LIST}?page=1`, reports: 2 },
  ],
])('%s', (_name, target, steps, outcome) => {
  // `toMatchObject` compares just the fields a row names, so the others may differ unnoticed.
  expect(steps.reduce(pageReducer, initialPages(target))).toMatchObject(outcome);
});
