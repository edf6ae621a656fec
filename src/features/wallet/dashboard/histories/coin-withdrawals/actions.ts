import { action } from '@/core/store/action';
import type { CoinGiftPage, CoinWithdrawalPage } from '../../../coin/withdrawal/records';
import type { SentCoin } from '../../../coin/withdrawal/standing';

const type = (name: string) => `vantorix/cryptoWallet/history/coinWithdrawal/${name}`;

export const loadWithdrawalList = action<{ coinCurrency: string; page?: number }>(type('LOAD_WITHDRAWAL_LIST'));
export const loadWithdrawalListSuccess = action<CoinWithdrawalPage>(type('LOAD_WITHDRAWAL_LIST_SUCCESS'));
export const fetchCoinGifts = action<{ coin_currency: string; page?: number; type?: string }>(type('FETCH_COIN_GIFTS'));
export const fetchCoinGiftsSuccess = action<CoinGiftPage>(type('FETCH_COIN_GIFTS_SUCCESS'));
export const loadWithdrawalsError = action<{ message: string }>(type('LOAD_WITHDRAWALS_ERROR'));

/** Takes coins back that have not left yet. */
export const cancelCoinWithdrawal = action<{ id: number }>(type('CANCEL_COIN_WITHDRAWAL'));
export const cancelCoinGift = action<{ id: number }>(type('CANCEL_COIN_GIFT'));
/** The exchange has answered, whatever it said. */
export const cancelEnded = action<{ id: number }>(type('CANCEL_ENDED'));

/** Follows the user's withdrawals and gifts until the list is closed. */
export const subscribeWithdrawalChanges = action(type('SUBSCRIBE_WITHDRAWAL_CHANGES'));
export const unSubscribeWithdrawalChanges = action(type('UNSUBSCRIBE_WITHDRAWAL_CHANGES'));
/** One that the list shows stands differently now. */
export const withdrawalChanged = action<SentCoin>(type('WITHDRAWAL_CHANGED'));

/** Asks for a file by mail. */
export const requestDownloadWithdrawals = action<{ status: string; selectedWithdrawalType?: string }>(
  type('REQUEST_DOWNLOAD_WITHDRAWALS'),
);
export const requestDownloadWithdrawalsSuccess = action(type('REQUEST_DOWNLOAD_WITHDRAWALS_SUCCESS'));
export const hideDownloadWithdrawals = action(type('HIDE_DOWNLOAD_WITHDRAWALS'));
