/*
 * Defines the actions through which the page, the routine and the slice talk to each other. A
 * fetch action goes out with a wallet, or with a wallet and a kind of list, and is answered by its
 * success or its error action.
 */
import type { AnyAccount } from '@/core/accounts/records';
import { action } from '@/core/store/action';
import type { CoinTransaction } from '../histories/transactions/records';
import type { CurrencyType } from '../wallets/records';
import type { CoinHistoryType } from './historyTypes';
import type { DepositWithdrawalHistoryItem } from './records';

const type = (name: string) => `vantorix/currencies/details/${name}`;

export interface Wallet {
  currency: string;
  currencyType: CurrencyType;
}
/**
 * The three fields together say what a list answers; the slice compares them to decide whether old
 * entries may stay.
 */
export type HistoryQuestion = Wallet & { historyType: CoinHistoryType };
export type HistoryEntry = CoinTransaction | DepositWithdrawalHistoryItem;

/**
 * With refreshingScreen set, the routine loads the entries again too, not just the account.
 */
export const fetchCoinDetailData = action<Wallet & { refreshingScreen?: string }>(type('FETCH_COIN_DETAIL_DATA'));
export const fetchCoinDetailDataSuccess = action<AnyAccount>(type('FETCH_COIN_DETAIL_DATA_SUCCESS'));
export const fetchCoinDetailDataError = action<{ message: string }>(type('FETCH_COIN_DETAIL_DATA_ERROR'));

export const fetchCoinDetailHistoryData = action<HistoryQuestion>(type('FETCH_COIN_HISTROY_DATA'));
export const fetchCoinDetailHistoryDataSuccess = action<HistoryEntry[]>(type('FETCH_COIN_HISTROY_DATA_SUCCESS'));
export const fetchCoinDetailHistoryDataError = action<{ message: string }>(type('FETCH_COIN_HISTROY_DATA_ERROR'));

/** Follows the balance and the entries of a wallet live, for as long as its page is in front. */
export const followWallet = action<Wallet>(type('FOLLOW_WALLET'));
/**
 * Needs the currency that followWallet was sent with, as the routine tells followed wallets apart
 * by it.
 */
export const unfollowWallet = action<Wallet>(type('UNFOLLOW_WALLET'));
