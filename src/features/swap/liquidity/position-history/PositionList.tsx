import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { LiquidityHistoryItem } from './LiquidityHistoryItem';

interface Props extends LoadedList {
  ammPositionIds: number[];
}

export const PositionList = withLoading({ displayWhileLoading: true })(({ ammPositionIds, loading, error }: Props) => {
  const stateGo = useStateGo();
  if (ammPositionIds.length > 0) return ammPositionIds.map(id => <LiquidityHistoryItem key={id} ammPositionId={id} />);
  if (loading) return <Skeleton rows={3} rowHeight={140} />;
  // Nobody may believe that their money is gone only because the list did not come.
  if (error) return null;
  return (
    <EmptyBox
      title={translate('generic_empty')}
      btnTitle={translate('all_pools')}
      onPress={() => stateGo({ type: 'root.pool', payload: { mode: 'pool', poolGroup: 'pool-list' } })}
    />
  );
});
