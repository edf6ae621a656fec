/*
 * Turns the key of the open history into a list component and renders it for one wallet. The key
 * passes through openedHistory first, so the lookup table is indexed only with what that returns.
 */
import type { ComponentType } from 'react';
import type { CurrencyType } from '../wallets/records';
import { DepositHistory } from './DepositHistory';
import type { HistoryProps } from './history-list/historyProps';
import { type HistoryKey, openedHistory } from './history-list/historyTypes';
import { TransactionHistory } from './transactions';
import { WithdrawalHistory } from './WithdrawalHistory';

/**
 * The Record over HistoryKey makes the type checker demand a component for each key.
 */
const lists: Record<HistoryKey, ComponentType<HistoryProps>> = {
  deposit: DepositHistory,
  withdrawal: WithdrawalHistory,
  transaction: TransactionHistory,
};

interface Props {
  currency: string;
  currencyType: CurrencyType;
  /** Which one is open, by its key. */
  historyType?: string;
}

/** The histories of one wallet. */
export function WalletHistory({ currency, currencyType, historyType }: Props) {
  const List = lists[openedHistory(historyType)];
  // Keyed by currency: another coin remounts the list, so local state and mount-only effects, such
  // as the log event in DepositHistory, start afresh.
  return <List key={currency} coinCurrency={currency} currencyType={currencyType} />;
}
