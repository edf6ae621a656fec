/*
 * Shows the facts of one invoice: its status at the top, then amount, payer, description,
 * reference and date. It draws what it is given and loads nothing, so the parent must hold the
 * record first.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import type { MerchantCharge } from '@/merchant/payment/records';
import { ChargeAmount, ChargeStatus } from '@/merchant/shared';
import { isNativeApp } from '@/platform/target';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';

/**
 * Payer and description are left out when they are empty, so no label stands without a value. The
 * other rows appear for any invoice. On a phone the title is missing and the status is the head's
 * one child.
 */
export const InvoiceFacts = ({ invoice }: { invoice: MerchantCharge }) => (
  <View style={styles.facts}>
    <View style={styles.head}>
      {/* The phone's header says it already. */}
      {!isNativeApp && (
        <VText heading={1} type="h4">
          {translate('merchant_invoice')}
        </VText>
      )}
      <ChargeStatus status={invoice.status} />
    </View>
    <Facts>
      <Fact label={translate('amount')}>
        <ChargeAmount charge={invoice} />
      </Fact>
      {invoice.payer_username && <Fact label={translate('merchant_payer')}>{invoice.payer_username}</Fact>}
      {invoice.description && <Fact label={translate('description')}>{invoice.description}</Fact>}
      <Fact label={translate('merchant_reference')}>{invoice.ref}</Fact>
      <Fact label={translate('merchant_date')}>{formatDateTime(invoice.created_at_timestamp)}</Fact>
    </Facts>
  </View>
);

const styles = StyleSheet.create({
  facts: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
});
