import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { MerchantCharge } from '../../payment/records';
import { ChargeHistoryItem } from './ChargeHistoryItem';

interface Props extends LoadedList {
  merchantCharges: MerchantCharge[];
}

export const ChargeHistoryList = withLoading({ displayWhileLoading: true })(
  ({ merchantCharges, loading, error }: Props) => {
    if (merchantCharges.length > 0)
      return merchantCharges.map((charge, index) => (
        <ChargeHistoryItem key={charge.ref} merchantCharge={charge} isFirst={index === 0} />
      ));
    if (loading) return <Skeleton rows={4} rowHeight={96} />;
    return error ? null : <EmptyBox title={translate('no_payment')} />;
  },
);
