import { action } from '@/core/store/action';
import type { CoinDeposit, CoinDepositPage } from './records';

const type = (name: string) => `vantorix/coinWallet/${name}`;

/** Of one coin, and where an address is given, those that came to it. */
export const loadCoinDeposits = action<{ coinCurrency: string; address?: string; page?: number }>(
  type('LOAD_DEPOSIT_LIST'),
);
export const loadDepositSuccess = action<CoinDepositPage>(type('LOAD_DEPOSIT_SUCCESS'));
export const loadDepositError = action<{ message?: string }>(type('LOAD_DEPOSIT_ERROR'));
export const subscribeCoinDepositUpdates = action(type('SUBSCRIBE_COIN_DEPOSIT_UPDATES'));
export const unsubscribeCoinDepositUpdates = action(type('UNSUBSCRIBE_COIN_DEPOSIT_UPDATES'));
/** One came, or stands differently now. */
export const onUpdateDeposit = action<CoinDeposit>(type('EVENT_UPDATE_DEPOSIT'));
