import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { EarnEntry } from '../records';
import { EntryItem } from './EntryItem';
import { type Kind, kinds } from './kinds';

/** One fund's deposits or withdrawals, live. */
export function EntryList({ kind, fundId }: { kind: Kind; fundId: string }) {
  const dispatch = useDispatch();
  const { subscribe, unsubscribe, load, useEntries } = kinds[kind];
  const { entries, ...list } = useEntries();
  const onLoad = ({ page }: { page?: number }) => void dispatch(load({ earn_fund_id: fundId, page }));
  useLiveList({ subscribe, unsubscribe, reload: onLoad });
  return (
    <EntryPages
      {...list}
      // The store may still hold those of another fund.
      entries={entries.filter(({ earn_fund_id }) => String(earn_fund_id) === String(fundId))}
      filters={{ fundId }}
      onLoad={onLoad}
    />
  );
}

const EntryPages = withLoading({ displayWhileLoading: true })(
  ({ entries, loading, meta, error }: LoadedList & { entries: EarnEntry[] }) => {
    if (entries.length > 0) return entries.map(entry => <EntryItem key={entry.id} entry={entry} />);
    if (error) return null;
    return loading || !meta ? <Skeleton rows={3} rowHeight={64} /> : <EmptyBox title={translate('generic_empty')} />;
  },
);
