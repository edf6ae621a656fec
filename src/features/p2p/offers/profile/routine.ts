/*
 * Carries out what the profile actions ask for, between the store and the server.
 * watchProfileSummary serves the facts about a trader or the reader, watchLoadProfilePage the
 * reviews, the blocking and the vouching. Each worker makes one request and ends with a success or
 * an error action. What is thrown on the way is caught in the worker and put through failureOf, so
 * a refused request does not bring down the watchers.
 */
import { call, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, post, postOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { PagingMeta } from '@/core/location/records';
import { selectCurrentUserName } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { submitActionSuccess } from '@/features/account/action-confirmation/actions';
import { reloadMarket } from '../offers-list/actions';
import type { ProfileFeedback, PublicProfile } from '../records';
import {
  blockProfile,
  blockProfileError,
  blockProfileSuccess,
  loadFeedbackContents,
  loadFeedbackContentsError,
  loadFeedbackContentsSuccess,
  loadPrivateProfile,
  loadPrivateProfileError,
  loadPrivateProfileSuccess,
  loadProfileSummary,
  loadPublicProfile,
  loadPublicProfileError,
  loadPublicProfileSuccess,
  submitPeerCertify,
  submitPeerCertifyError,
  submitPeerCertifySuccess,
} from './actions';
import type { PrivateProfile } from './records';

const pathOf = (username: string) => `/api/v1/profile/${segment(username)}`;

export function* watchProfileSummary() {
  // An answer about the trader before this one comes too late.
  yield* takeLatest(loadPublicProfile, endsRefresh(onLoadPublicProfile));
  yield* takeLatest(loadPrivateProfile, onLoadPrivateProfile);
  // On a phone the page has waited below the one that asked for the code.
  yield* takeEvery(submitActionSuccess, function* ({ payload: { actionable_type, actionable } }) {
    // Other confirmed actions are passed over. After this one the trader is loaded again, since
    // the profile in the store is from before the certificate.
    if (actionable_type === 'PeerCertificate') yield* put(loadPublicProfile({ username: actionable.username }));
  });
  yield* takeEvery(loadProfileSummary, function* () {
    // A put does not wait for the worker it starts, so both requests run side by side and either
    // may fail without the other.
    yield* put(loadPublicProfile());
    yield* put(loadPrivateProfile());
  });
}

function* onLoadPublicProfile({ payload = {} }: ActionOf<typeof loadPublicProfile>) {
  try {
    // Called without a payload, as loadProfileSummary does, this takes the reader's own name, and
    // '' if nobody is signed in.
    const username = payload.username ?? (yield* select(selectCurrentUserName)) ?? '';
    const publicProfile = yield* call(get<PublicProfile>, pathOf(username));
    yield* put(loadPublicProfileSuccess({ publicProfile }));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(loadPublicProfileError({ error }));
  }
}

function* onLoadPrivateProfile() {
  try {
    const privateProfile = yield* call(get<PrivateProfile>, '/api/v1/private_profile');
    yield* put(loadPrivateProfileSuccess({ privateProfile }));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(loadPrivateProfileError({ error }));
  }
}

export function* watchLoadProfilePage() {
  // Whoever turns to page 3 while page 2 is on its way wants only page 3; a late answer for page 2
  // would take its place.
  yield* takeLatest(loadFeedbackContents, onLoadFeedbackContents);
  // No block is cancelled by the next one, as they may concern different traders; the username
  // handed to both outcomes keeps them apart.
  yield* takeEvery(blockProfile, onBlockProfile);
  // Further presses are dropped while a request is running, so they do not ask for a second
  // certificate.
  yield* takeLeading(submitPeerCertify, onSubmitPeerCertify);
}

function* onLoadFeedbackContents({ meta }: ActionOf<typeof loadFeedbackContents>) {
  const { username = '', page } = meta ?? {};
  try {
    const path = `${pathOf(username)}/feedbacks`;
    yield* put(
      loadFeedbackContentsSuccess(yield* call(get<{ feedbacks: ProfileFeedback[]; meta: PagingMeta }>, path, { page })),
    );
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(loadFeedbackContentsError(error));
  }
}

function* onBlockProfile({ meta }: ActionOf<typeof blockProfile>) {
  const { username = '', isBlocked } = meta ?? {};
  try {
    const answer = yield* postOnce<{ is_blocked: boolean }>(`${pathOf(username)}/update_block`, {
      is_blocked: isBlocked,
    });
    yield* put(blockProfileSuccess(answer, username));
    // Comes after the server's answer, so that offers are asked for again with the block already
    // changed.
    yield* put(reloadMarket());
  } catch (thrown) {
    const error = failureOf(thrown);
    // The blocking control shows no error of its own, so the message goes out as a notice. Failed
    // reviews need none, as their component draws the error in place.
    noticeError(error.message);
    yield* put(blockProfileError(error, username));
  }
}

/** What the exchange tells everybody needs a second yes, with the user's own code. */
function* onSubmitPeerCertify({ payload: { username } }: ActionOf<typeof submitPeerCertify>) {
  try {
    const answer = yield* call(post<{ id: number }>, '/api/v1/peer_certificates', { username });
    yield* put(submitPeerCertifySuccess(answer));
    // The profile is not touched here: it is loaded again only when submitActionSuccess reaches
    // watchProfileSummary. The id tells the next page which certificate to confirm.
    yield* put(stateGo({ type: 'root.actionConfirmationConfirm', payload: { id: answer.id } }));
  } catch (thrown) {
    const error = failureOf(thrown);
    noticeError(error.message);
    yield* put(submitPeerCertifyError());
  }
}
