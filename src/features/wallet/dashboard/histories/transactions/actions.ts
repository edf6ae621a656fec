/*
 * Defines the messages by which the history is loaded and kept up to date. A load request ends in
 * a success or an error, and a followed channel brings updates until it is unsubscribed.
 */
import { action } from '@/core/store/action';
import type { CoinTransaction, TransactionPage } from './records';

/**
 * The long prefix keeps these types apart from those of other features in the same store.
 */
const type = (name: string) => `vantorix/cryptoWallet/history/transaction/${name}`;

export const loadTransactionList = action<{ coinCurrency: string; page?: number }>(type('LOAD_TRANSACTION_LIST'));
export const loadTransactionSuccess = action<TransactionPage>(type('LOAD_TRANSACTION_SUCCESS'));
export const loadTransactionError = action<{ error: { message?: string } }>(type('LOAD_TRANSACTION_ERROR'));

/** Follows the list's channel until the list is closed. */
export const subscribeTransactionChanges = action<string>(type('SUBSCRIBE_TRANSACTION_CHANGES'));
export const unsubscribeTransactionChanges = action(type('UNSUBSCRIBE_TRANSACTION_CHANGES'));
/** One came into being, or changed. */
export const onUpdateTransaction = action<CoinTransaction>(type('EVENT_UPDATE_TRANSACTION'));
