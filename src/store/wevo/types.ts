export interface ExploringWevoInfo {
  /** The screen on which the member tapped the entry. */
  currRoute?: { name: string; key: string; params?: object };
  interactionType: 'banner_click' | 'menu_click';
}

export interface WevoState {
  /** Set from the tap on an entry until the visit was recorded. */
  exploringWevo?: ExploringWevoInfo;
  isFeatureAvailable: boolean;
}
