import CoinWithdrawalHistory from './coin-withdrawals';
import FiatWithdrawalHistory from './fiat-withdrawals';
import type { HistoryProps } from './history-list/historyProps';

/** What left a wallet, coins or money. */
export const WithdrawalHistory = (props: HistoryProps) =>
  props.currencyType === 'coin' ? <CoinWithdrawalHistory {...props} /> : <FiatWithdrawalHistory {...props} />;
