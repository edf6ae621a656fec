/*
 * Logs one event per mount saying which kind of history was opened, then renders the coin or the
 * fiat deposit list to match the currency type.
 */
import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { CoinDepositHistory } from './coin-deposits';
import { FiatDepositHistory } from './fiat-deposits';
import type { HistoryProps } from './history-list/historyProps';

/** What came into a wallet, coins or money. */
export function DepositHistory(props: HistoryProps) {
  const { currencyType, coinCurrency: currency } = props;
  // The empty dependency list ties the event to mounting, so a new currency is logged only when
  // the parent remounts this component, as WalletHistory does through its key.
  useEffect(() => {
    sendEventLog(currencyType === 'coin' ? 'view_history_coin' : 'view_history_fiat', { currency });
  }, []);
  return currencyType === 'coin' ? <CoinDepositHistory coinCurrency={currency} /> : <FiatDepositHistory {...props} />;
}
