/*
 * Talks to the server about investments: it loads pages, fetches single records, stops or aborts
 * them, orders a download and listens to the user's channel. Each record that arrives passes
 * through heardNow before it goes to the store, whichever way it came. A failed page becomes an
 * error in the store, a failed command or download a notice to the user, and a failed single fetch
 * is only reported.
 */
import { call, put, select, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post, putOnce, segment } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { oncePer } from '@/core/store/oncePer';
import { noticeError } from '@/core/toast';
import {
  abortInvestment,
  abortInvestmentSuccess,
  fetchInvestment,
  investmentCommandError,
  loadInvestments,
  loadInvestmentsError,
  loadInvestmentsSuccess,
  requestDownloadInvestments,
  requestDownloadInvestmentsSuccess,
  stopInvestment,
  stopInvestmentSuccess,
  subscribeInvestmentChanges,
  unsubscribeInvestmentChanges,
  updateInvestments,
} from './actions';
import { heardNow } from './heardNow';
import type { InvestmentPage, InvestmentRecord } from './records';

export function* watchInvestmentsList() {
  // A newer load cancels the older one. That matters when tabs change quickly, as the success
  // action does not say which group its page belongs to.
  yield* takeLatest(loadInvestments, load);
  yield* takeEvery(fetchInvestment, fetchOne);
  yield* takeEvery(stopInvestment, oncePer(refOf, command('stop', stopInvestmentSuccess)));
  yield* takeEvery(abortInvestment, oncePer(refOf, command('abort', abortInvestmentSuccess)));
  // While one download request is running, further ones are ignored.
  yield* takeLeading(requestDownloadInvestments, requestDownload);
  yield* followForEachPage(subscribeInvestmentChanges, unsubscribeInvestmentChanges, follow);
}

const refOf = ({ ref }: { ref: string }) => ref;
const pathOf = (ref: string) => `/api/v1/investments/${segment(ref)}`;

function* load({ payload: { status, page = 1 } }: ActionOf<typeof loadInvestments>) {
  try {
    const query = { status, page, per_page: 10 };
    const answer = yield* call(get<InvestmentPage>, '/api/v1/investments', query);
    yield* put(loadInvestmentsSuccess({ ...answer, investments: answer.investments.map(heardNow) }));
  } catch (error) {
    yield* put(loadInvestmentsError(failureOf(error, 'fetching_data_error')));
  }
}

function* fetchOne({ payload: { ref } }: ActionOf<typeof fetchInvestment>) {
  try {
    yield* put(updateInvestments(heardNow(yield* call(get<InvestmentRecord>, pathOf(ref)))));
  } catch (error) {
    reportError(error); // the channel tells the same
  }
}

/**
 * Builds the saga for one command. On failure the user is told first, then investmentCommandError
 * takes the ref out of the slice's list of those that are ending; without it the investment would
 * seem to be closing for good.
 */
const command = (name: 'stop' | 'abort', succeeded: typeof stopInvestmentSuccess) =>
  function* ({ ref }: { ref: string }) {
    try {
      yield* put(succeeded(heardNow(yield* putOnce<InvestmentRecord>(`${pathOf(ref)}/${name}`, {}))));
    } catch (error) {
      noticeError(failureOf(error).message);
      yield* put(investmentCommandError({ ref }));
    }
  };

function* requestDownload({ payload: status }: ActionOf<typeof requestDownloadInvestments>) {
  try {
    yield* call(post, '/api/v1/investments/download', { status });
    yield* put(requestDownloadInvestmentsSuccess(status));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}

function* follow() {
  // For user 42 this is "42:investments". The id is read once, when following begins.
  const channel = `${yield* select(selectUserId)}:investments`;
  const release = yield* subscribe({ channel, event: 'updated', callback: hear });
  try {
    // The predicate never matches, so the saga rests here until it is cancelled. Cancelling still
    // runs the finally block, which ends the subscription.
    yield* take(() => false); // until the page closes
  } finally {
    release();
  }
}

function* hear({ investment }: SocketMessage<{ investment: InvestmentRecord }>) {
  yield* put(updateInvestments(heardNow(investment)));
}
