/*
 * Shows the user's payments of one status and sees to their loading. The list below reads the
 * outcome from the slice, and gets `load` back as its way to try again.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { loadMerchantCharges, subscribeMerchantCharges, unsubscribeMerchantCharges } from '../actions';
import { StatusTabs } from '../StatusTabs';
import { ChargesHistoryListContainer } from './ChargesHistoryListContainer';

/** What the user has to pay, and what they have paid. */
export function ChargesHistoryContainer({ status }: { status: string }) {
  const dispatch = useDispatch();
  const load = () => void dispatch(loadMerchantCharges({ perpective: 'payer', status, category: 'charge' }));
  useLiveList({ subscribe: subscribeMerchantCharges, unsubscribe: unsubscribeMerchantCharges, reload: load });
  // Runs on mount and when the status changes. `load` is a new function on each render, so listing
  // it here would dispatch again after every render.
  useEffect(load, [status]);
  return (
    <Card>
      <VText heading={2} type="h6">
        {translate('payments')}
      </VText>
      <StatusTabs category="payment" status={status} />
      <ChargesHistoryListContainer status={status} onReload={load} />
    </Card>
  );
}
