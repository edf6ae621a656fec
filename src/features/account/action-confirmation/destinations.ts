import type { RouteAction } from '@/core/location/records';
import type { Action } from '@/core/store/action';
import {
  cancelCoinWithdrawal,
  cancelCoinWithdrawalError,
  cancelCoinWithdrawalSuccess,
} from '@/features/wallet/coin/withdrawal/actions';
import {
  cancelFiatWithdrawal,
  cancelFiatWithdrawalError,
  cancelFiatWithdrawalSuccess,
} from '@/features/wallet/dashboard/histories/fiat-withdrawals/actions';
import type { TextKey } from '@/i18n/words';
import type { Actionable, ActionableType } from './records';

interface Destination {
  /** What the user is about to confirm. */
  title: TextKey;
  /** Where the action belongs, and the user goes from here. `from` is what the page before handed on. */
  page(actionable: Actionable, from: Record<string, unknown>): RouteAction;
  /** Takes it back, where that is possible. */
  cancel?(actionable: Actionable): Action;
  /** Where the user goes who took it back; to the same page when absent. */
  pageAfterCancel?(actionable: Actionable): RouteAction;
}

/** How taking something back ends: it is taken back, or too late for that. */
export const cancelDone = [cancelCoinWithdrawalSuccess, cancelFiatWithdrawalSuccess];
export const cancelFailed = [cancelCoinWithdrawalError, cancelFiatWithdrawalError];

const withdrawals = ({ coin_currency }: Actionable): RouteAction => ({
  type: 'root.dashboard.wallets',
  payload: { currency: coin_currency, action: 'history', historyType: 'withdrawal' },
});

/** Every kind of action that is held back until it is confirmed. A new one gets its line here. */
export const destinations: Record<ActionableType, Destination> = {
  CoinWithdrawal: {
    title: 'confirm_coin_withdrawal',
    page: withdrawals,
    cancel: ({ id }) => cancelCoinWithdrawal({ id: Number(id) }),
  },
  CoinGift: {
    title: 'confirm_coin_gift',
    page: gift => ({ ...withdrawals(gift), query: { type: 'coin_gift' } }),
    cancel: ({ id }) => cancelCoinWithdrawal({ id: Number(id), isGift: true }),
  },
  FiatWithdrawal: {
    title: 'confirm_fiat_withdrawal',
    page: ({ id }) => ({ type: 'root.fiatWithdrawalDetails', payload: { id } }),
    cancel: ({ id, currency = '' }) => cancelFiatWithdrawal({ id: Number(id), currency: currency.toLowerCase() }),
    pageAfterCancel: ({ currency = '' }) => ({
      type: 'root.fiatWithdrawalCreation',
      payload: { currency: currency.toLowerCase() },
    }),
  },
  FiatWithdrawalDetail: {
    title: 'confirm_payout_account',
    page: ({ id, currency = '' }, { fiatAmount, withdrawalType }) => ({
      type: 'root.fiatWithdrawalCreation',
      payload: { currency: currency.toLowerCase(), fiatAmount, withdrawalType, accountId: Number(id) },
    }),
  },
  ApiKey: { title: 'confirm_api_key', page: () => ({ type: 'root.settings.api_key' }) },
  AuthorizedApp: { title: 'confirm_authorized_app', page: () => ({ type: 'root.settings.app_authorizations' }) },
  PeerCertificate: {
    title: 'confirm_peer_certificate',
    page: ({ username }) => ({ type: 'root.profile', payload: { username } }),
  },
  Offer: {
    title: 'confirm_offer',
    page: ({ id, canonical_name: canonical }) => ({ type: 'root.offerDetails', payload: { id, canonical } }),
  },
};
