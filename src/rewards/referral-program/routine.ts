/*
 * Loads the country's campaign, the user's referral account and the user's summary of the
 * campaign, each on its own request action. Every load ends in a success or an error action for
 * the store, and a failure is also shown as a notice. The campaign is asked for at the start; its
 * arrival or a login then sets off the summary.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { getServerEnvFromStore } from '@/core/env';
import { failureOf, get, segment } from '@/core/http';
import { selectIsLoggedIn } from '@/core/session';
import { logUserIn } from '@/core/session/actions';
import { messagesMissed } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { fetchReferralAccountInfo, fetchReferralCampainSummary, fetchReferralProgramCampaign } from './actions';
import type { ReferralAccount, ReferralCampaignSummary, ReferralProgramCampaign } from './records';
import { referralProgram, selectReferralProgramCampaign } from './slice';

/** The country's campaign is there before a page asks for it: menus and banners speak of it too. */
export function* watchReferralProgram() {
  // The listeners must stand before the `put` below, or the first request would pass unheard.
  yield* takeLatest(fetchReferralProgramCampaign.request, loadCampaign);
  yield* takeLatest(messagesMissed, catchUp);
  yield* put(fetchReferralProgramCampaign.request());
}

export function* watchReferralAccount() {
  yield* takeLatest(fetchReferralAccountInfo.request, loadAccount);
}

export function* watchReferralCampaignSummary() {
  yield* takeLatest(fetchReferralCampainSummary.request, loadSummary);
  // The summary needs both a campaign and a user, and either may come last, so both events lead to
  // the same check.
  yield* takeLatest([fetchReferralProgramCampaign.requestSuccess, logUserIn], askForSummary);
}

/** A campaign that could not be loaded would be missed until the next start. */
function* catchUp() {
  // Missed messages alone are no reason to load again; only an error in the slice is.
  const { error } = yield* select(referralProgram.select);
  if (error) yield* put(fetchReferralProgramCampaign.request());
}

function* loadCampaign() {
  const query = { countryCode: getServerEnvFromStore('current_country') };
  const path = '/api/v1/referrals/active_campaign_as_default_referral_program';
  try {
    // `null` is a valid answer and counts as success, so it leaves no error for `catchUp` to act
    // on.
    const data = yield* call(get<ReferralProgramCampaign | null>, path, query);
    yield* put(fetchReferralProgramCampaign.requestSuccess({ data }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchReferralProgramCampaign.requestError({ message }));
    noticeError(message);
  }
}

function* loadAccount() {
  try {
    const data = yield* call(get<ReferralAccount>, '/api/v1/referrals/summary');
    yield* put(fetchReferralAccountInfo.requestSuccess({ data }));
  } catch (error) {
    // `failureOf` turns whatever was thrown into a message, which goes both to the store and to
    // the notice. Catching here also keeps the watcher alive for the next request.
    const { message } = failureOf(error);
    yield* put(fetchReferralAccountInfo.requestError({ message }));
    noticeError(message);
  }
}

function* askForSummary() {
  // Read from the store and not from the action, because a login brings no campaign with it.
  const campaign = yield* select(selectReferralProgramCampaign);
  if (campaign && (yield* select(selectIsLoggedIn)))
    yield* put(fetchReferralCampainSummary.request({ campaignId: campaign.id }));
}

function* loadSummary({ payload: { campaignId } }: ActionOf<typeof fetchReferralCampainSummary.request>) {
  // Without an id there is no address to ask, so the request ends here with neither success nor
  // error.
  if (!campaignId) return;
  const path = `/api/v1/referral_by_stage_campaigns/${segment(campaignId)}/summary`;
  try {
    const data = yield* call(get<ReferralCampaignSummary>, path);
    yield* put(fetchReferralCampainSummary.requestSuccess({ data }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchReferralCampainSummary.requestError({ message }));
    noticeError(message);
  }
}
