/*
 * The page on which somebody pays a merchant named by the username in the address. It loads the
 * shop into the store, shows the form once that very shop is there, and turns the form's values
 * into a payment action. The form gets a promise that the routine settles through `onAnswered`, so
 * it can tell when the servers have answered.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { Loaded } from '@/ui/shared/states/Loaded';
import { MerchantStanding } from '../../branding';
import { EntryPage } from '../EntryPage';
import { createMerchantPayment, loadShop } from './actions';
import { PaymentCreateForm, type PaymentValues } from './PaymentCreateForm';
import { namedShop } from './slice';

/** Nobody enters an amount for a shop that isn't there, or for another than they think. */
export function MerchantPaymentContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const merchantUsername: string | undefined = match.params.merchantUsername;
  const { shop: known, error } = useSelector(namedShop.select);
  // The store may still hold the shop of the address before, since the new load is dispatched only
  // after a render. Comparing usernames keeps that one off the page meanwhile.
  const shop = known?.username === merchantUsername ? known : undefined;
  const load = () => void (merchantUsername && dispatch(loadShop(merchantUsername)));
  useEffect(() => sendEventLog('zorv_pay_view_merchant_payment'), [merchantUsername]);
  useEffect(load, [merchantUsername]);
  // Stands below the hooks, which have to run in the same order on every render.
  if (!merchantUsername) return null;

  const pay = ({ amount, message }: PaymentValues) => {
    sendEventLog('zorv_pay_submit_merchant_payment_confirmation', { amount });
    // Resolved on success and refusal alike, since the routine calls `onAnswered` in its
    // `finally`. A refusal doesn't reject it.
    return new Promise<void>(onAnswered => {
      dispatch(createMerchantPayment({ amount, message, merchantUsername, onAnswered }));
    });
  };
  return (
    <EntryPage
      testID="merchant-payment"
      title={translate('payment_information')}
      merchant={shop && { name: shop.merchant_name, logoUrl: shop.merchant_logo_url }}
    >
      <Card>
        <Loaded data={shop} error={error} onLoad={load} rows={3}>
          {({ merchant_name, merchant_verified }) => (
            <>
              <MerchantStanding isVerified={merchant_verified} />
              {/* An amount for one shop is none for another. */}
              <PaymentCreateForm key={merchantUsername} merchantName={merchant_name} onSubmit={pay} />
            </>
          )}
        </Loaded>
      </Card>
    </EntryPage>
  );
}
