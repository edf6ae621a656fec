import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { EntryPage } from '../EntryPage';
import { createMerchantPayment } from './actions';
import { PaymentCreateForm, type PaymentValues } from './PaymentCreateForm';

export function MerchantPaymentContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const merchantUsername: string | undefined = match.params.merchantUsername;
  useEffect(() => sendEventLog('zorv_pay_view_merchant_payment'), [merchantUsername]);
  if (!merchantUsername) return null;

  const pay = ({ amount, message }: PaymentValues) => {
    sendEventLog('zorv_pay_submit_merchant_payment_confirmation', { amount });
    return new Promise<void>(onAnswered => {
      dispatch(createMerchantPayment({ amount, message, merchantUsername, onAnswered }));
    });
  };
  return (
    <EntryPage testID="merchant-payment" title={translate('payment_information')}>
      <Card>
        {/* An amount for one shop is none for another. */}
        <PaymentCreateForm key={merchantUsername} merchantUsername={merchantUsername} onSubmit={pay} />
      </Card>
    </EntryPage>
  );
}
