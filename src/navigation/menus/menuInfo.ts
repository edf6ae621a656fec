/*
 * Gathers from the store, in one call, the facts that a menu depends on: settings of the server,
 * the session and the user's two accounts. The coin is settled first, because the coin account is
 * looked up by it.
 */
import { selectOwnAccount } from '@/core/accounts';
import { getCurrentCoins, toLowerCase } from '@/core/amounts';
import {
  selectP2PExchangeEnabled,
  selectP2PExchangeHidden,
  selectServerEnv,
  selectVantorixExpressEnabled,
} from '@/core/env';
import { selectCurrentUser, selectIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import type { MenuInfo } from './records';

export function getMobileMenuInfo(state: RootState): MenuInfo {
  const coin = selectServerEnv(state, 'coin_currency', 'btc');
  // A fiat token is not taken as the coin: with `fiat_tokens` of ['vndk'], the coin 'vndk' becomes
  // 'btc', while 'eth' stays as it is.
  const coinCurrency = selectServerEnv(state, 'fiat_tokens', []).includes(coin) ? 'btc' : coin;
  const { baseCoin, counterCoin } = getCurrentCoins('btcusdt');
  return {
    coinCurrency,
    currentUser: selectCurrentUser(state),
    isLoggedIn: selectIsLoggedIn(state),
    coinAccount: selectOwnAccount(state, coinCurrency),
    fiatAccount: selectOwnAccount(state, toLowerCase(selectServerEnv(state, 'current_currency'))),
    baseCoin,
    counterCoin,
    p2pExchangeEnabled: selectP2PExchangeEnabled(state),
    isP2PExchangeHidden: selectP2PExchangeHidden(state),
    isVantorixExpressEnabled: selectVantorixExpressEnabled(state),
  };
}
