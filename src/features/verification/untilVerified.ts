import { select, take } from 'typed-redux-saga';
import { setCurrentUser } from '@/core/session/actions';
import type { RootState } from '@/core/store';
import { isKycEligibleStatus } from './isKycEligibleStatus';

/**
 * Waits until one of the user's statuses becomes good. The user's record follows each decision, also one that fell while
 * the line was away.
 */
export function* untilVerified(selectStatus: (state: RootState) => string | undefined) {
  const isVerified = function* () {
    return isKycEligibleStatus(yield* select(selectStatus));
  };
  for (let was = yield* isVerified(); ; ) {
    yield* take(setCurrentUser);
    const is = yield* isVerified();
    if (is && !was) return true;
    was = is;
  }
}
