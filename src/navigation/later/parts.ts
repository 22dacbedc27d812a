// All that the first screens do without. In the browser it is a script of its own.
export { Overlays } from '../dialogs/Overlays';
export { OfflinePage } from '../outages/OfflinePage';
export { laterScreenOf } from '../screens';
