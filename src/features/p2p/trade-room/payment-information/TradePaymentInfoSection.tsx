/*
 * Leads the buyer through up to two steps before the account is shown: reading the terms, then
 * typing the amount and the message to prove that they are ready. Two hooks decide whether each
 * step is still due, and confirming a step dispatches an action that changes their answer. When
 * neither is due, the payment panel takes the place. The outer component only chooses the frame
 * for the newer or the older design.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isFiatToken } from '@/core/amounts';
import { selectUserP2PV2Enabled } from '@/core/session';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { Box } from '@/ui/classic/Box';
import { Card } from '@/ui/kit/Card';
import { RemittanceReadinessConfirmation } from '@/ui/shared/readiness/RemittanceReadinessConfirmation';
import { paymentConfirmed } from '../actions';
import type { TradeWithRole } from '../records';
import { PaymentInformationPanel } from './PaymentInformationPanel';
import { TermsStep } from './TermsStep';
import { useMustConfirmPayment } from './useMustConfirmPayment';
import { useMustReadTerms } from './useMustReadTerms';

/** Where the buyer of a trade pays; before that, whatever the buyer must have read or be ready for. */
export function TradePaymentInfoSection({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // The key starts everything afresh for another trade. Without it, a ticked box or a typed amount
  // could carry over from the trade shown before.
  const content = <NextOfPayment key={tradeWithRole.trade.ref} tradeWithRole={tradeWithRole} />;
  if (isNewer) return <Card>{content}</Card>;
  return (
    <View style={styles.boxed}>
      <Box size="lg">{content}</Box>
    </View>
  );
}

function NextOfPayment({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const mustReadTerms = useMustReadTerms(tradeWithRole);
  const mustConfirm = useMustConfirmPayment(tradeWithRole);
  const dispatch = useDispatch();

  // Must stay above the early returns, because React needs the same hooks in the same order on
  // every render, whichever step is shown.
  const place = useNextFocus(mustReadTerms || mustConfirm);

  const { trade, banking_memo } = tradeWithRole;
  // Terms go first when both steps are due. The readiness step then asks for the message only if
  // the trade has one, and for the amount only if the coin is not a fiat token.
  if (mustReadTerms) return <TermsStep tradeWithRole={tradeWithRole} />;
  if (mustConfirm)
    return (
      <RemittanceReadinessConfirmation
        fiatAmount={trade.fiat_amount}
        currency={trade.fiat_currency}
        fiatDepositMemo={banking_memo}
        needConfirmAmount={!isFiatToken(trade.coin_currency)}
        needConfirmMemo={Boolean(banking_memo)}
        onConfirm={() => dispatch(paymentConfirmed(trade.ref))}
      />
    );
  return (
    <View {...place}>
      <PaymentInformationPanel tradeWithRole={tradeWithRole} />
    </View>
  );
}

const styles = StyleSheet.create({ boxed: { marginBottom: 12 } });
