import { WebviewAction } from '@/foundation/constants/WebviewAction';

/** What the web view was asked to show. */
export interface Target {
  initURL: string;
  /** Shown first, so that the page storage is written before `initURL` loads. */
  customInitSource?: string;
}

export interface PageState extends Target {
  /** The page has said that it can be shown, and has said nothing more for a while. */
  isReady: boolean;
  /** How many times it has said so. */
  reports: number;
  /** `customInitSource` is there and `initURL` comes next. */
  isPreparing: boolean;
  source: string;
  /** The addresses visited, the one shown last. iOS keeps no such list. */
  stackPage: readonly string[];
  /** Each gets a fresh web view. */
  attempt: number;
}

type PageAction =
  | ({ type: typeof WebviewAction.Initialize } & Target)
  | { type: typeof WebviewAction.PushPage; url: string; isFollowed?: boolean }
  | { type: Exclude<WebviewAction, 'Initialize' | 'PushPage'> };

export const initialPages = ({ initURL, customInitSource }: Target): PageState => ({
  initURL,
  customInitSource,
  isReady: false,
  reports: 0,
  isPreparing: !!customInitSource,
  source: customInitSource || initURL,
  stackPage: initURL && !customInitSource ? [initURL] : [],
  attempt: 0,
});

/** The steps of the in-app web view. */
export const pageReducer = (state: PageState, action: PageAction): PageState => {
  switch (action.type) {
    case WebviewAction.Initialize:
      return { ...initialPages(action), attempt: state.attempt + 1 };
    case WebviewAction.Reset:
      return { ...initialPages({ initURL: state.initURL }), attempt: state.attempt };
    case WebviewAction.ActionBeforeReady:
      return state.isPreparing
        ? pageReducer(state, { type: WebviewAction.Reset })
        : { ...state, reports: state.reports + 1 };
    case WebviewAction.ReadyWebview:
      return { ...state, isReady: true };
    case WebviewAction.PushPage: {
      const { url, isFollowed } = action;
      if (url === state.source || (isFollowed && state.isPreparing)) return state;
      // An address that changes before the first page is there is a redirection: nobody wants to go back to it.
      const before = isFollowed && !state.isReady ? state.stackPage.slice(0, -1) : state.stackPage;
      return { ...state, source: url, stackPage: [...before, url] };
    }
    case WebviewAction.PopPage: {
      const stackPage = state.stackPage.slice(0, -1);
      return { ...state, stackPage, source: stackPage.at(-1) ?? state.initURL };
    }
  }
};
