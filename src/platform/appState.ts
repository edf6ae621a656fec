import { AppState } from 'react-native';

/** "active" while the app is in front, "background" or another word of the phone otherwise. */
export const currentAppState = (): string => AppState.currentState ?? 'unknown';

/** Tells of every change; gives back what ends it. */
export function onAppStateChange(changed: (state: string) => void) {
  const listening = AppState.addEventListener('change', changed);
  return () => listening.remove();
}
