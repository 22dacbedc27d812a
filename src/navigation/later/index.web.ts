import { type ComponentType, createElement, lazy, Suspense } from 'react';

type Parts = typeof import('./parts');

/** Milliseconds. */
const TRY_AGAIN_AFTER = 1000;

let parts: Parts | undefined;
let loading: Promise<Parts> | undefined;

const fetchParts = (): Promise<Parts> =>
  import('./parts').catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, TRY_AGAIN_AFTER));
    return fetchParts();
  });

/** Fetches the rest of the app. */
export const loadLater = () => {
  loading ??= fetchParts().then((loaded) => (parts = loaded));
  return loading;
};

const waitFor = <Props extends object>(find: (parts: Parts) => ComponentType<Props>): ComponentType<Props> => {
  const Component = lazy(async () => ({ default: find(await loadLater()) as ComponentType<any> }));
  return (props) => createElement(Suspense, null, createElement(Component, props));
};

/** Gives a component that the first screens do without. One that is drawn too early shows itself when it has come. */
export const later = <Props extends object>(find: (parts: Parts) => ComponentType<Props>) => {
  let component: ComponentType<Props> | undefined;
  return (): ComponentType<Props> => (component ??= parts ? find(parts) : waitFor(find));
};
