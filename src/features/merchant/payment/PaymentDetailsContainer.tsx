/*
 * Connects the payment route to its data: the ref from the address goes to usePayment, whose
 * result decides between payment page, failure and spinner.
 */
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Loading } from '@/ui/classic/Loading';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { PaymentDetails } from './PaymentDetails';
import { usePayment } from './usePayment';

/** Where somebody pays a merchant, most of them for the first time. */
export function PaymentDetailsContainer({ match: { params } }: PageProps) {
  const { charge, failed, load } = usePayment(String(params.ref));
  // The key remounts the page for another ref, so a payment method chosen for one charge doesn't
  // carry over to the next.
  if (charge) return <PaymentDetails key={charge.ref} merchantPayment={charge} loadMerchantPayment={load} />;
  return (
    <ContainerCompact>
      <PageHead title={translate('payment_information')} />
      <Card>
        {failed ? <LoadFailed message={failed.message} onReload={failed.isFinal ? undefined : load} /> : <Loading />}
      </Card>
    </ContainerCompact>
  );
}
