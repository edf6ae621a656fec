import { type LoadedList, withLoading } from '@/navigation';
import { LoadFailed } from '@/ui/shared';
import { WalletHistoryList, type WalletHistoryListProps } from './WalletHistoryList';

/** The list shows itself whether it is on its way, and what went wrong. */
interface Props<Item> extends LoadedList, Omit<WalletHistoryListProps<Item>, 'loading' | 'failure'> {
  isLoading: boolean;
  /** In words; nothing when all went well. */
  failure?: string | null;
}

/** One history of a wallet, page by page, with so many page numbers around the open one. */
export function pagedHistory<Item>(maxPageSize?: number) {
  const Pages = withLoading({ displayWhileLoading: true, maxPageSize })(
    ({ isLoading, failure, onLoad, ...list }: Props<Item>) => (
      <WalletHistoryList
        {...list}
        loading={isLoading}
        failure={failure && <LoadFailed message={failure} onReload={() => onLoad({})} />}
      />
    ),
  );
  // Rows that could not be loaded anew stay, below the failure.
  return (props: Omit<Props<Item>, 'error' | 'loading'>) => (
    <Pages {...props} error={props.items.length > 0 ? props.failure : null} />
  );
}
