/*
 * Answers each request action by fetching the active campaign, then puts either the success or the
 * error action that the slice listens to.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { fetchFirstTradeBonusCampaign } from './actions';
import type { FirstTradeBonusCampaign } from './records';

export function* watchFirstTradeBonusCampaign() {
  // A newer request cancels a load that is still running, so only the last one reports.
  yield* takeLatest(fetchFirstTradeBonusCampaign.request, load);
}

function* load() {
  try {
    const path = '/api/v1/first_trade_bonus_campaigns/active_campaign';
    const data = yield* call(get<FirstTradeBonusCampaign | null>, path);
    yield* put(fetchFirstTradeBonusCampaign.requestSuccess({ data }));
  } catch (error) {
    yield* put(fetchFirstTradeBonusCampaign.requestError({ error: failureOf(error) }));
  }
}
