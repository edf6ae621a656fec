import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { MerchantCharge } from '../../payment/records';
import { ChargeHistoryItem } from './ChargeHistoryItem';

interface Props extends LoadedList {
  merchantCharges: MerchantCharge[];
}

export const ChargeHistoryList = withLoading({ displayWhileLoading: true })(
  ({ merchantCharges, loading, error }: Props) => {
    if (merchantCharges.length > 0)
      return merchantCharges.map(charge => <ChargeHistoryItem key={charge.ref} merchantCharge={charge} />);
    if (loading) return <Skeleton rows={4} rowHeight={140} />;
    return error ? null : <VText italic>{translate('no_payment')}</VText>;
  },
);
