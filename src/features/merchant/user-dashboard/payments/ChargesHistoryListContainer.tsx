/*
 * Shows the user's payments as the slice holds them: a failure, a placeholder, a notice that there
 * are none, or the rows. It loads nothing itself; trying again goes to the parent through
 * onReload.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useChargeList } from '../slice';
import { ChargesHistoryItem } from './ChargesHistoryItem';

interface Props {
  status: string;
  onReload(): void;
}

export function ChargesHistoryListContainer({ status, onReload }: Props) {
  const { merchantCharges, loading, error } = useChargeList({ perpective: 'payer', status });
  // The order counts: an error wins over loading, and an empty list is announced only when neither
  // holds.
  if (error) return <LoadFailed message={error} onReload={onReload} />;
  if (loading) return <Skeleton rows={3} rowHeight={64} />;
  if (merchantCharges.length === 0) return <EmptyBox title={translate('no_payment')} />;
  return (
    <View testID="charge-list">
      {merchantCharges.map((charge, index) => (
        <ChargesHistoryItem key={charge.ref} merchantCharge={charge} isFirst={index === 0} />
      ))}
    </View>
  );
}
