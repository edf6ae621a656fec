/*
 * Sagas that load the country's referral campaign, the user's referral account and the user's
 * summary in that campaign, and pass each outcome to the store. Requests come in as actions; a
 * helper fetches and puts a success or error action with the data or message. The parts are
 * chained: a campaign that arrives sets off the question for the summary, and a request for the
 * account also retries a campaign that failed before.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { getServerEnvFromStore } from '@/core/env';
import { failureOf, get, segment } from '@/core/http';
import { selectCurrentUser, selectIsLoggedIn } from '@/core/session';
import { logUserIn, logUserOut, setCurrentUser } from '@/core/session/actions';
import { messagesMissed } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import {
  fetchReferralAccountInfo,
  fetchReferralCampainSummary,
  fetchReferralProgramCampaign,
  renewReferralAccountInfo,
} from './actions';
import type { ReferralAccount, ReferralCampaignSummary, ReferralProgramCampaign } from './records';
import { selectReferralProgramCampaign } from './slice';

const ACCOUNT = '/api/v1/referrals/summary';

/** The country's campaign is there before a page asks for it: menus and banners speak of it too. */
export function* watchReferralProgram() {
  // Country of the latest campaign request, kept between actions so that a change of user can be
  // compared with it.
  let country = '';
  let isMissing = false;
  yield* takeLatest(fetchReferralProgramCampaign.request, function* () {
    country = yield* campaignCountry();
    // Stays true after a failed load until a later one succeeds. An answer of null, meaning that
    // no campaign runs, counts as success and is not asked for again.
    isMissing = !(yield* loadCampaign(country));
  });
  // One that could not be loaded would be missed until the next start.
  yield* takeLatest([messagesMissed, fetchReferralAccountInfo.request], function* () {
    if (isMissing) yield* put(fetchReferralProgramCampaign.request());
  });
  yield* takeLatest([setCurrentUser, logUserOut], function* () {
    // A new request goes out only when the country differs: with "DE" loaded, a user from "AT"
    // causes one, another user from "DE" does not.
    if (country !== (yield* campaignCountry())) yield* put(fetchReferralProgramCampaign.request());
  });
  // Comes last because takeLatest sees only actions put after it has started; put earlier, this
  // first request would go unheard.
  yield* put(fetchReferralProgramCampaign.request());
}

/** Users invite friends to their own country, whichever market they look at: only what runs there is paid. */
function* campaignCountry() {
  const user = yield* select(selectCurrentUser);
  return user?.country_code ?? getServerEnvFromStore('current_country') ?? '';
}

export function* watchReferralAccount() {
  yield* takeLatest(fetchReferralAccountInfo.request, loadAccount);
  // Renewing puts no request action, so the slice neither empties the account nor shows loading
  // while the new figures are on their way.
  yield* takeLatest(renewReferralAccountInfo, renewAccount);
}

export function* watchReferralCampaignSummary() {
  yield* takeLatest(fetchReferralCampainSummary.request, loadSummary);
  // Campaign and login can come in either order, so both lead to the same check, and the later one
  // finds what it needs.
  yield* takeLatest([fetchReferralProgramCampaign.requestSuccess, logUserIn], askForSummary);
}

/** Whether the answer came. */
function* loadCampaign(countryCode: string) {
  const path = '/api/v1/referrals/active_campaign_as_default_referral_program';
  try {
    const data = yield* call(get<ReferralProgramCampaign | null>, path, { countryCode });
    yield* put(fetchReferralProgramCampaign.requestSuccess({ data }));
    return true;
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchReferralProgramCampaign.requestError({ message }));
    return false;
  }
}

function* loadAccount() {
  try {
    const data = yield* call(get<ReferralAccount>, ACCOUNT);
    yield* put(fetchReferralAccountInfo.requestSuccess({ data }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchReferralAccountInfo.requestError({ message }));
  }
}

function* renewAccount() {
  try {
    const data = yield* call(get<ReferralAccount>, ACCOUNT);
    yield* put(fetchReferralAccountInfo.requestSuccess({ data }));
  } catch (error) {
    reportError(error); // the sums of before stay
  }
}

function* askForSummary() {
  const campaign = yield* select(selectReferralProgramCampaign);
  if (campaign && (yield* select(selectIsLoggedIn)))
    yield* put(fetchReferralCampainSummary.request({ campaignId: campaign.id }));
}

function* loadSummary({ payload: { campaignId } }: ActionOf<typeof fetchReferralCampainSummary.request>) {
  // The summary slice ignores a request without an id as well, so no loading state is left waiting
  // for an answer.
  if (!campaignId) return;
  const path = `/api/v1/referral_by_stage_campaigns/${segment(campaignId)}/summary`;
  try {
    const data = yield* call(get<ReferralCampaignSummary>, path);
    yield* put(fetchReferralCampainSummary.requestSuccess({ data }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchReferralCampainSummary.requestError({ message }));
  }
}
