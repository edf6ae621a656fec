/*
 * Shows a charge to whoever is about to pay it: the merchant, the details, and then either a
 * countdown with a pay button or the charge's status. The charge comes from the parent, and this
 * view neither loads nor changes it. The button goes to the payment page with nothing but the
 * charge's ref.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { MerchantBrandingHeader, MerchantPaymentCountDownTimer, PoweredByVantorixBanner } from '@/merchant/branding';
import type { MerchantCharge } from '@/merchant/payment/records';
import { ChargeStatus, PaymentGatewayContactSupport } from '@/merchant/shared';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { MerchantPaymentDetailsBox } from './MerchantPaymentDetailsBox';

interface Props {
  merchantPayment: MerchantCharge;
  /**
   * Runs when the countdown ends. The view goes on showing the charge it was given, so the pay
   * button stays until the parent passes one with another status or takes the view away.
   */
  onTimeUp(): void;
}

/** What is asked for, how long it can be paid, and the way to do it. Whoever is no user yet logs in there. */
export function PaymentConfirmation({ merchantPayment: charge, onTimeUp }: Props) {
  const stateGo = useStateGo();
  const { ref, status, merchant_logo_url: logoUrl, merchant_name: name } = charge;
  // The void drops whatever setTranslated returns, because React would take a returned value for a
  // cleanup function.
  useEffect(() => void setTranslated(translate('payment_information')), []);
  // These two statuses count as payable here. With 'cancelled', for example, the countdown and the
  // button give way to the status.
  const isOpen = status === 'pending' || status === 'confirmed';
  return (
    <ContainerCompact testID="payment-confirmation">
      <View style={styles.page}>
        <MerchantBrandingHeader merchant={{ logoUrl, name }} />
        {/* The phone's header says it already. */}
        {!isNativeApp && (
          <VText heading={1} type="h4">
            {translate('payment_information')}
          </VText>
        )}
        <MerchantPaymentDetailsBox merchantPayment={charge} />
        {isOpen ? (
          <>
            <MerchantPaymentCountDownTimer
              deadlineRemainingSeconds={charge.deadline_remaining_seconds}
              knownAt={charge.known_at}
              onComplete={onTimeUp}
            />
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
        <PoweredByVantorixBanner />
        <PaymentGatewayContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
