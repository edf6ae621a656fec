/*
 * Shows the invoice that the route names and keeps it up to date. One load function serves the
 * first load, the live list's reload and the reader's retry, while news of charges reaches the
 * same slice through the subscription. RecordPlace gets the record, the wanted id and the error,
 * and the children are drawn from the record it passes them.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { useLiveList } from '@/navigation/location/useLiveList';
import { ReceivedNote } from '../../received';
import { ChargeFacts, MerchantPage, RecordPlace } from '../../shared';
import { useWayBack } from '../useWayBack';
import { loadMerchantInvoice, subscribeMerchantInvoice, unsubscribeMerchantInvoice } from './actions';
import { merchantInvoiceDetails } from './slice';

export function InvoiceDetailsPage({ match }: Pick<PageProps, 'match'>) {
  // The route may carry a number, as it does right after an invoice is created, or text from the
  // address. As strings, 9 and '9' count as the same id in the effect below.
  const id = String(match.params.id);
  const dispatch = useDispatch();
  const { merchantInvoice, error } = useSelector(merchantInvoiceDetails.select);
  const load = () => void dispatch(loadMerchantInvoice({ id }));
  useLiveList({ subscribe: subscribeMerchantInvoice, unsubscribe: unsubscribeMerchantInvoice, reload: load });
  useEffect(load, [id]);
  return (
    <MerchantPage testID="invoice-details" title={translate('merchant_invoice')} parent={useWayBack()}>
      <RecordPlace record={merchantInvoice} id={id} error={error} onReload={load}>
        {invoice => (
          <>
            <ReceivedNote charge={invoice} isForMerchant />
            <ChargeFacts charge={invoice} />
          </>
        )}
      </RecordPlace>
    </MerchantPage>
  );
}
