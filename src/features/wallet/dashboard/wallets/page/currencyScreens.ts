import type { ComponentType } from 'react';
import { later } from '@/ui/shared/later';
import CoinDepositScreen from '../../../coin/deposit';
import { DashboardWalletWithdrawCoinView } from '../../../coin/withdrawal';
import type { CurrencyType, WalletAction } from '../records';
import { toMoneyPage } from './toMoneyPage';

/** What the screen of a currency is given. */
export interface CurrencyScreenProps {
  currency: string;
  currencyType: CurrencyType;
  /** Which of its histories is open, by its key. */
  historyType?: string;
}

const history = later<CurrencyScreenProps>(async () => (await import('../../histories')).WalletHistory);

/**
 * The screens that exist beside the list. A feature adds its line when it is done: from then on buttons lead to it.
 */
export const currencyScreens: Record<
  CurrencyType,
  Partial<Record<WalletAction, ComponentType<CurrencyScreenProps>>>
> = {
  coin: { history, deposit: CoinDepositScreen, withdrawal: DashboardWalletWithdrawCoinView },
  fiat: {
    history,
    deposit: toMoneyPage('root.fiatDepositCreation'),
    withdrawal: toMoneyPage('root.fiatWithdrawalCreation'),
  },
};
