import type { CachedFlashMessage } from './records';

let cached: CachedFlashMessage[] = [];

/** Keeps a notice for the page that the next navigation opens. */
export const cacheFlashMessage = (message: CachedFlashMessage) => {
  cached.push(message);
};

/** Hands out what was kept, once. */
export function takeCachedFlashMessages() {
  const taken = cached;
  cached = [];
  return taken;
}
