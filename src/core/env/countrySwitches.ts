import type { RootState } from '@/core/store';
import { selectServerEnv } from './read';

const inCountryList = (state: RootState, key: string) =>
  selectServerEnv<string[]>(state, key, []).includes(selectServerEnv<string>(state, 'current_country', ''));
const flag =
  (key: string, whenAbsent = false) =>
  (state: RootState) =>
    Boolean(selectServerEnv(state, key, whenAbsent));

/** What the operator switches on or off for a whole country. */
export const selectReferralChatEnabled = (state: RootState) =>
  inCountryList(state, 'referral_chat_enabled_country_codes');
export const selectAboutUsV2Enabled = flag('about_us_v2_enabled');
export const selectShowPriceBeforeFeeEnabled = flag('show_price_before_fee_enabled');
export const selectVantorixExpressEnabled = flag('vantorix_express_enabled');
/** What most people come for, so only a clear "no" takes it away. */
export const selectP2PExchangeEnabled = flag('p2p_exchange_enabled', true);
export const selectP2PExchangeHidden = flag('p2p_exchange_hidden');
export const selectRecurringBuyEnabled = flag('recurring_buy_enabled');
/** Each buy is paid from a wallet in the country's money: where there is none, nothing new can be set up. */
export const selectRecurringBuyOffered = (state: RootState) =>
  selectRecurringBuyEnabled(state) &&
  selectServerEnv<string[]>(state, 'fiat_wallet_currencies', []).includes(
    selectServerEnv<string>(state, 'current_currency', '').toLowerCase(),
  );
