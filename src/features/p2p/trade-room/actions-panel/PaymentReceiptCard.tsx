/*
 * Draws a card with the linked picture of a payment and, for a seller who is paid in cash, the
 * words that say what to look for on it. Each part has its own condition, so the card can hold
 * both, one, or just its header; whether it is shown at all is up to whoever renders it.
 */
import { StyleSheet, View } from 'react-native';
import { isOwnAddress } from '@/core/env/ownAddress';
import { translate } from '@/i18n';
import { Card } from '@/ui/classic/Card';
import { VImage } from '@/ui/classic/VImage';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { isPaidInCash } from '../payment-information/rules';
import type { TradeWithRole } from '../records';

/** The picture by which the buyer proves the payment, and what a seller who is paid in cash has to find on it. */
export function PaymentReceiptCard({ tradeWithRole: { trade, role } }: { tradeWithRole: TradeWithRole }) {
  // Undefined while the trade has no receipt details. An address that isOwnAddress turns down
  // gives neither a picture nor a link, and the instruction below does not depend on it.
  const proof = trade.payment_receipt_details?.proof_url;
  const { ref, seller_username: seller, coin_currency } = trade;
  return (
    <Card header={translate('payment_receipt')} noBodyPadding testID="payment-receipt">
      {isOwnAddress(proof) && (
        <ExternalLink href={proof}>
          <VImage src={proof} height={240} resizeMode="contain" alt={translate('payment_receipt')} />
        </ExternalLink>
      )}
      {role === 'seller' && isPaidInCash(trade) && (
        <View style={styles.instruction}>
          {translate('cash_deposit_verification_instruction', { COIN: coin_currency.toUpperCase(), seller, ref })}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ instruction: { padding: 16 } });
