/*
 * Shows what a deposit paid at a partner needs at the moment: a button that opens the partner's
 * page while it is ready, or a spinner once the payment was reported.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { Button } from '@/ui/kit/Button';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import type { FiatDeposit } from '../records';

/** The way to the partner's page, on which the deposit is paid. */
export function PartnerPayment({ deposit }: { deposit: FiatDeposit }) {
  const { status, payment_url = '', payment_instruction } = deposit;
  if (status === 'informed')
    return (
      <View style={[styles.payment, styles.line]}>
        <Spin />
        <VText>{translate('deposit_informed')}</VText>
      </View>
    );
  // In any other state, such as "pending" or "processed", there is nothing to press, so the row
  // stays empty.
  if (status !== 'ready') return null;
  // The instruction is optional and appears only under the button.
  return (
    <View style={styles.payment}>
      <Button
        testID="pay-at-partner"
        accessibilityRole="link"
        title={translate('fiat_deposit_pay_at_partner')}
        onPress={() => void openURL(payment_url)}
      />
      {payment_instruction && <VText align="center" color="text600" title={payment_instruction} />}
    </View>
  );
}

const styles = StyleSheet.create({
  payment: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  line: { flexDirection: 'row' },
});
