import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { FirstTradeBonusCampaign } from './records';

const type = (name: string) => `vantorix/firstTradeBonusCampaign/${name}`;
const FETCH = type('FETCH_FIRST_TRADE_BONUS_CAMPAIGN');

/** Asks which bonus waits for the user's first trade. */
export const fetchFirstTradeBonusCampaign = {
  request: action(`${FETCH}__REQUEST`),
  requestSuccess: action<{ data: FirstTradeBonusCampaign | null }>(`${FETCH}__REQUEST_SUCCESS`),
  requestError: action<{ error: ApiError }>(`${FETCH}__REQUEST_ERROR`),
};

/** The steps to the bonus are shown, or no longer. */
export const toggleFirstTradeBonusGuide = action<boolean>(type('TOGGLE_GUIDE_VISIBLE'));
