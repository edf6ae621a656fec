/*
 * Joins the paging of withLoading to the common WalletHistoryList for withdrawals and gifts. Rows,
 * filter, loading state and failure come in as props; a retry goes back out through onLoad, with
 * no parameters of its own.
 */
import type { ReactNode } from 'react';
import { type LoadedList, withLoading } from '@/navigation';
import { LoadFailed } from '@/ui/shared';
import type { SentCoin } from '@/wallet/coin/withdrawal/standing';
import type { DownloadMenuProps } from '../history-list/DownloadMenu';
import type { HistoryProps } from '../history-list/historyProps';
import { WalletHistoryList } from '../history-list/WalletHistoryList';
import { WithdrawalRow } from './WithdrawalRow';

/** The list shows itself whether it is on its way, and what went wrong. */
interface Props extends LoadedList, Pick<HistoryProps, 'coinCurrency'>, DownloadMenuProps {
  /**
   * With coin_gift an empty list speaks of gifts, with any other type of withdrawals. The type is
   * also handed to the list as the selected one.
   */
  filters: { type: string };
  withdrawals: SentCoin[];
  isLoading: boolean;
  /**
   * Tested for truth, so an empty message counts as no failure.
   */
  failure: string;
  /**
   * Handed through to the list as it is.
   */
  above: ReactNode;
}

/** One page of withdrawals or gifts. */
export const WithdrawalList = withLoading({ displayWhileLoading: true })(
  ({ withdrawals, filters, isLoading, failure, coinCurrency, onLoad, ...list }: Props) => (
    <WalletHistoryList
      currency={coinCurrency}
      above={list.above}
      items={withdrawals}
      keyOf={({ id }) => id}
      loading={isLoading}
      failure={failure && <LoadFailed message={failure} onReload={() => onLoad({})} />}
      emptyMessageKey={filters.type === 'coin_gift' ? 'no_coin_gifts' : 'no_coin_withdrawals'}
      renderItem={sent => <WithdrawalRow withdrawal={sent} />}
      selectedWithdrawalType={filters.type}
      onRequestDownloadWithdrawals={list.onRequestDownloadWithdrawals}
    />
  ),
);
