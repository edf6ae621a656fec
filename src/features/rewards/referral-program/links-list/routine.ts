/*
 * Loads the referral links and changes which of them is the default. A change goes to the server
 * first; after that the user's record and the list are both fetched anew, so the slice never marks
 * a default by itself.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, putRequest, segment } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  fetchReferralLinks,
  fetchReferralLinksError,
  fetchReferralLinksSuccess,
  setDefaultReferralLink,
  setDefaultReferralLinkEnded,
} from './actions';
import type { UserReferralLink } from './records';

const PATH = '/api/v1/user_referral_links';

export function* watchReferralLinksList() {
  yield* takeLatest(fetchReferralLinks, loadLinks);
  // Further requests are ignored until makeDefault has finished, its reload of the list included.
  // Two changes therefore cannot overtake each other.
  yield* takeLeading(setDefaultReferralLink, makeDefault);
}

function* loadLinks() {
  try {
    yield* put(fetchReferralLinksSuccess({ data: yield* call(get<UserReferralLink[]>, PATH) }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchReferralLinksError({ message }));
  }
}

function* makeDefault({ payload: { id } }: ActionOf<typeof setDefaultReferralLink>) {
  try {
    const { error } = yield* call(putRequest<{ error?: string }>, `${PATH}/${segment(id)}/set_as_default`);
    // A request that succeeds may still carry an error in its answer. Returning here skips the
    // reloads, but the finally block still runs and frees the buttons.
    if (error) return noticeError(error);
    noticeSuccess(translate('referral_change_default_link_successfully'));
    // Every page that shares a link takes it from the user's record.
    yield* put(reloadUser({ hideLoading: true }));
    // Called directly, without dispatching fetchReferralLinks, whose reducer would empty the list
    // and drop changingTo. So the old rows stay visible and the button keeps loading until the new
    // rows are there. A failure in here is caught by loadLinks itself and ends up in the slice's
    // error.
    yield* loadLinks();
  } catch (error) {
    noticeError(failureOf(error).message);
  } finally {
    // Runs after success, refusal, failure and cancellation alike. Without it changingTo would
    // stay set, and the buttons disabled.
    yield* put(setDefaultReferralLinkEnded());
  }
}
