/*
 * Narrows React Native's app state to the names used here; any other becomes 'unknown'.
 */
import { AppState } from 'react-native';
import type { AppStateName, AppStateService } from './records';

const known = (state: string): AppStateName =>
  state === 'active' || state === 'background' || state === 'inactive' ? state : 'unknown';

export const { currentAppState, listenAppState }: AppStateService = {
  currentAppState: () => known(AppState.currentState),
  listenAppState(handler) {
    // The handler hears the present state at once, before anything has changed.
    handler(currentAppState());
    const subscription = AppState.addEventListener('change', state => handler(known(state)));
    return () => subscription.remove();
  },
};
