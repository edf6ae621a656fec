import { type LoadedList, withLoading } from '@/navigation';
import { LoadFailed } from '@/ui/shared';
import { WalletHistoryList } from '../history-list/WalletHistoryList';
import { CoinDepositItem } from './CoinDepositItem';

/** The list shows itself whether it is on its way, and what went wrong. */
interface Props extends LoadedList {
  coinCurrency: string;
  depositIds: number[];
  isLoading: boolean;
  failure: string | null;
}

/** The deposits of one wallet, page by page. */
export const DepositList = withLoading({ displayWhileLoading: true, maxPageSize: 4 })(
  ({ coinCurrency, depositIds, isLoading, failure, onLoad }: Props) => (
    <WalletHistoryList
      items={depositIds}
      loading={isLoading}
      failure={failure !== null && <LoadFailed message={failure} onReload={() => onLoad({})} />}
      emptyMessageKey="no_deposits"
      currency={coinCurrency}
      renderItem={id => <CoinDepositItem depositId={id} />}
    />
  ),
);
