/*
 * Lays out the payment page for a charge that is already loaded: the merchant's brand, the head,
 * the current step, then support and the banner. It keeps no state of its own. The same reload
 * function goes to the head, which calls it when the time is up, and to the steps.
 */
import { StyleSheet, View } from 'react-native';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { MerchantBrandingHeader, PoweredByVantorixBanner } from '../branding';
import { PaymentGatewayContactSupport } from '../shared';
import { ChargeHead } from './ChargeHead';
import { PaymentBody } from './PaymentBody';
import type { MerchantCharge } from './records';

export interface PaymentDetailsProps {
  merchantPayment: MerchantCharge;
  /**
   * Gives nothing back to wait for: a newer charge arrives through merchantPayment.
   */
  loadMerchantPayment(): void;
}

/** Whom one pays and how much, and below it the step that comes next. */
export const PaymentDetails = ({ merchantPayment: charge, loadMerchantPayment }: PaymentDetailsProps) => (
  <View>
    <MerchantBrandingHeader merchant={{ logoUrl: charge.merchant_logo_url, name: charge.merchant_name }} />
    <ContainerCompact>
      <View style={styles.page}>
        <ChargeHead charge={charge} onDeadline={loadMerchantPayment} />
        <PaymentBody merchantPayment={charge} loadMerchantPayment={loadMerchantPayment} />
        <PaymentGatewayContactSupport />
        <PoweredByVantorixBanner />
      </View>
    </ContainerCompact>
  </View>
);

const styles = StyleSheet.create({ page: { paddingTop: 12 } });
