import { listenAppState } from './appState';

/** Tells each time the app leaves the front: from then on the phone may end it without another word. */
export const listenLeaving = (handler: () => void): (() => void) =>
  listenAppState(state => {
    if (state !== 'active') handler();
  });
