import { call, put, select } from 'typed-redux-saga';
import { isWeb } from '@/platform/target';
import { playSoundError, playSoundSuccess } from './actions';
import { selectCurrentSoundState } from './slice';

/** Phones make their own sound for a notification; only the website has to. */
export function* playNotificationSound() {
  if (yield* select(selectCurrentSoundState)) return;
  try {
    if (isWeb) yield* call(ding);
    yield* put(playSoundSuccess());
  } catch {
    yield* put(playSoundError()); // browsers keep a page silent that nobody has touched yet
  }
}

const ding = async () => (await import('@/platform/sounds')).playSound('ding');
