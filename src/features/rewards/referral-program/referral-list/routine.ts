/*
 * Does the network work of the friend list: it loads a page for the chosen tab and sends
 * reminders. Campaign, tab and page are read from the store when a request is handled, so a new
 * tab has to be set before the request.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { oncePer } from '@/core/store/oncePer';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { selectReferralProgramCampaign } from '../slice';
import { fetchReferralList, remindRefereeEnded, remindRefereeToTrade } from './actions';
import { REFERRAL_STATUS, type ReferralList } from './records';
import { referralCampaignReferralList } from './slice';

export function* watchReferralCampaignReferralList() {
  // A newer request cancels the one still loading, so a late answer for an earlier tab can't
  // replace the rows.
  yield* takeLatest(fetchReferralList.request, endsRefresh(loadList));
  yield* takeEvery(
    remindRefereeToTrade,
    oncePer(({ id }: Friend) => id, remind),
  );
}

function* loadList({ payload }: ActionOf<typeof fetchReferralList.request>) {
  const campaign = yield* select(selectReferralProgramCampaign);
  const { tabStatus, meta } = yield* select(referralCampaignReferralList.select);
  const status = tabStatus === REFERRAL_STATUS.all ? undefined : tabStatus;
  // A request without a page stays on the current one: after a reminder on page 2, page 2 is
  // loaded again. After a change of tab meta is empty, which gives page 1.
  const page = payload?.page ?? meta.current_page ?? 1;
  try {
    const path = `/api/v1/referral_by_stage_campaigns/${segment(campaign?.id ?? '')}/coin_give_away_by_stage_operations`;
    yield* put(fetchReferralList.requestSuccess({ data: yield* call(get<ReferralList>, path, { status, page }) }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchReferralList.requestError({ message }));
  }
}

interface Friend {
  id: number;
  username: string;
}

function* remind({ id, username }: Friend) {
  try {
    yield* call(post<unknown>, `/api/v1/coin_give_away_by_stage_operations/${segment(id)}/remind`);
    noticeSuccess(translate('referral_reminded', { username }));
    yield* put(fetchReferralList.request());
  } catch (error) {
    noticeError(failureOf(error).message);
  } finally {
    // Runs after a failure too; otherwise the friend's button would stay in its loading state.
    yield* put(remindRefereeEnded({ id }));
  }
}
