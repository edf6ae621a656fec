import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { MerchantCharge } from '../../payment/records';
import { ChargeAmount } from '../../shared';

/** How much is asked for, what for, and who gets it. */
export const MerchantPaymentDetailsBox = ({ merchantPayment: charge }: { merchantPayment: MerchantCharge }) => (
  <Card>
    <View style={styles.rows}>
      <Row label={translate('amount')}>
        <ChargeAmount charge={charge} />
      </Row>
      {charge.description && <Row label={translate('description')}>{charge.description}</Row>}
      <Row label={translate('receiver')}>{charge.merchant_name}</Row>
    </View>
  </Card>
);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <VText bold style={styles.label}>{`${label}:`}</VText>
    <View style={styles.value}>{typeof children === 'string' ? <VText>{children}</VText> : children}</View>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  label: { flex: 1 },
  value: { flex: 2 },
});
