import { currentAppState, listenAppState } from './appState';

/** Whether the user can see the app at this moment. */
export const isInSight = () => currentAppState() !== 'background';

/** Tells each time that this may have changed, until the returned function is called. */
export const listenSight = (handler: () => void) => listenAppState(handler);
