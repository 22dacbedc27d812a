import type { Nearness } from './types';

export const nearness: Nearness = {
  watch(view, distance, onNear) {
    const margin = `${distance}px`;
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
        observer.disconnect();
        onNear();
      },
      // The second one counts in lists that scroll inside the page.
      { rootMargin: margin, scrollMargin: margin } as IntersectionObserverInit,
    );
    observer.observe(view as unknown as Element);
    return () => observer.disconnect();
  },
};
