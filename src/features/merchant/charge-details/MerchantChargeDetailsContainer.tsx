import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Alert } from '@/ui/classic/Alert';
import { ReceivedNote } from '../received';
import { ChargeFacts, MerchantPage, RecordPlace } from '../shared';
import { loadMerchantCharge, subscribeMerchantCharge, unsubscribeMerchantCharge } from './actions';
import { merchantChargeDetails } from './slice';

/** The payment that the address names, as it stands now. */
export function MerchantChargeDetailsContainer({ match }: PageProps) {
  const id = String(match.params.id);
  const dispatch = useDispatch();
  const { merchantCharge, error } = useSelector(merchantChargeDetails.select);
  const load = () => void dispatch(loadMerchantCharge({ id }));
  useLiveList({ subscribe: subscribeMerchantCharge, unsubscribe: unsubscribeMerchantCharge, reload: load });
  useEffect(load, [id]);
  return (
    <MerchantPage
      testID="merchant-charge"
      title={translate('payment_information')}
      parent={{ type: 'root.merchantDashboard', payload: { category: 'payment' } }}
    >
      <RecordPlace record={merchantCharge} id={id} error={error} onReload={load}>
        {charge => (
          <>
            <ReceivedNote charge={charge} isForMerchant />
            {charge.category === 'charge' && charge.status !== 'cancelled' && (
              <Alert variant="info">{translate('merchant_check_amount')}</Alert>
            )}
            <ChargeFacts charge={charge} />
          </>
        )}
      </RecordPlace>
    </MerchantPage>
  );
}
