import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Fact, Facts } from '@/ui/shared/Facts';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { inCoin } from '../../coin-input';
import type { EarnRebalanceRecord } from '../records';

interface Props extends LoadedList {
  records: EarnRebalanceRecord[];
  /** Nothing until the fund is there. */
  coin?: string;
}

/** When a fund was brought back into balance, and what it held then. */
export const RecordPages = withLoading({ displayWhileLoading: true })(({ records, coin, meta, error }: Props) => {
  if (error) return null;
  if (!meta || !coin) return <Skeleton rows={10} rowHeight={44} />;
  if (records.length === 0) return <EmptyBox title={translate('generic_empty')} />;
  return (
    <Facts>
      {records.map(({ id, created_at_timestamp, tvl }) => (
        <Fact key={id} testID={`rebalance-${id}`} label={formatDateTime(created_at_timestamp)}>
          {inCoin(tvl, coin)}
        </Fact>
      ))}
    </Facts>
  );
});
