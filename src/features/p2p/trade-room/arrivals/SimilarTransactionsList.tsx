import { StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { beforeValue, translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { factsOf, hasArrived, unmatchedPayments } from '../now/situation';
import type { SimilarTransaction, TradeWithRole } from '../records';

/**
 * Payments that reached the seller's bank and may be meant for the trade, though its word alone releases nothing. Both
 * read what has come, and the seller decides. Once the coin is on its way, or the support team has decided, there is
 * nothing left to decide.
 */
export function SimilarTransactionsList({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { role, trade, partner } = tradeWithRole;
  const payments = unmatchedPayments(tradeWithRole);
  const isDecided = trade.status === 'released' || Boolean(trade.completed_from_dispute_status);
  if (payments.length === 0 || isDecided || hasArrived(tradeWithRole)) return null;
  return (
    <Card testID="similar-transactions" style={styles.card}>
      <VText type="h6" heading={2}>
        {translate('similar_vtxes')}
      </VText>
      <VText color="text600">{translate(`similar_vtxes_${role}`, factsOf(tradeWithRole))}</VText>
      {payments.map((payment, index) => (
        <Payment key={index} payment={payment} partner={partner.username} />
      ))}
    </Card>
  );
}

function Payment({ payment, partner }: { payment: SimilarTransaction; partner: string }) {
  const { amount, currency, description, arrived_at_timestamp: at, sender_name: name, is_other_sender } = payment;
  return (
    <View style={styles.payment}>
      <VText bold>{formatFiatAmount(amount, currency, { unitFormat: 'unit' })}</VText>
      <VText>
        {beforeValue(translate('transaction_description'))}
        {description}
      </VText>
      {name && <VText>{translate('similar_vtxes_sender', { name })}</VText>}
      {is_other_sender && <VText color="danger">{translate('similar_vtxes_other_sender', { partner })}</VText>}
      {at && (
        <VText type="l4" color="text500">
          {formatDateTime(at)}
        </VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  payment: { gap: 4, paddingTop: 12, borderTopWidth: 1, borderTopColor: COLORS.gray200 },
});
