/*
 * Does the requests behind the profile page: it fetches the public profile, and posts changes and
 * brings the stored user up to date. Failures end as an error action with a message, so one failed
 * request doesn't stop the watcher.
 */
import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { updateUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import type { PublicProfile } from '@/features/p2p/offers/records';
import {
  fetchProfile,
  fetchProfileError,
  fetchProfileSuccess,
  updateProfile,
  updateProfileError,
  updateProfileSuccess,
} from './actions';

export const watchAccountSettingsProfile = untilLogout(function* () {
  // A newer fetch cancels the one before, so an older profile can't arrive last and replace it.
  yield* takeLatest(fetchProfile, handleFetchProfile);
  yield* takeEvery(updateProfile, handleUpdateProfile);
});

function* handleFetchProfile({ payload: { username } }: ActionOf<typeof fetchProfile>) {
  try {
    yield* put(fetchProfileSuccess(yield* call(get<PublicProfile>, `/api/v1/profile/${segment(username)}`)));
  } catch (error) {
    yield* put(fetchProfileError(failureOf(error).message));
  }
}

function* handleUpdateProfile({ payload }: ActionOf<typeof updateProfile>) {
  try {
    yield* postOnce('/api/v1/users/update', payload);
    // The user has to be changed before the success action: TradingVolume goes back to the saved
    // mode when `submitted` falls, and would jump to the old one.
    yield* updateUser(payload);
    yield* put(reloadUser({ hideLoading: true }));
    yield* put(updateProfileSuccess());
  } catch (error) {
    yield* put(updateProfileError(failureOf(error).message));
  }
}
