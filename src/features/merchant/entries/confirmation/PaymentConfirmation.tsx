import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { MerchantPaymentCountDownTimer, MerchantStanding, PoweredByVantorixBanner } from '../../branding';
import type { MerchantCharge } from '../../payment/records';
import { ChargeStatus } from '../../shared';
import { EntryPage } from '../EntryPage';
import { MerchantPaymentDetailsBox } from './MerchantPaymentDetailsBox';

interface Props {
  merchantPayment: MerchantCharge;
  onTimeUp(): void;
}

/** What is asked for, how long it can be paid, and the way to do it. Whoever is no user yet logs in there. */
export function PaymentConfirmation({ merchantPayment: charge, onTimeUp }: Props) {
  const stateGo = useStateGo();
  const { ref, status, merchant_logo_url: logoUrl, merchant_name: name } = charge;
  const isOpen = status === 'pending' || status === 'confirmed';
  return (
    <EntryPage testID="payment-confirmation" title={translate('payment_information')} merchant={{ logoUrl, name }}>
      <MerchantPaymentDetailsBox merchantPayment={charge} />
      <Card style={{ gap: 12 }}>
        <MerchantStanding isVerified={charge.merchant_verified} />
        {isOpen ? (
          <>
            {/* Who buys the coin right now has no time to keep any more. */}
            {status === 'pending' && (
              <MerchantPaymentCountDownTimer
                deadlineRemainingSeconds={charge.deadline_remaining_seconds}
                knownAt={charge.known_at}
                onComplete={onTimeUp}
              />
            )}
            <Button
              fullWidth
              testID="go-to-payment"
              title={translate('merchant_pay')}
              onPress={() => stateGo({ type: 'root.merchantPaymentPay', payload: { ref } })}
            />
          </>
        ) : (
          <ChargeStatus status={status} />
        )}
      </Card>
      <PoweredByVantorixBanner />
    </EntryPage>
  );
}
