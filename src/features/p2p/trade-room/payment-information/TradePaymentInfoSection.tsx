import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isFiatToken } from '@/core/amounts';
import { selectUserP2PV2Enabled, selectUserRemittanceReadinessConfirmationEnabled } from '@/core/session';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { Box } from '@/ui/classic/Box';
import { Card } from '@/ui/kit/Card';
import { RemittanceReadinessConfirmation } from '@/ui/shared/readiness/RemittanceReadinessConfirmation';
import type { TradeWithRole } from '../records';
import { PaymentInformationPanel } from './PaymentInformationPanel';
import { isAskedToPay } from './rules';
import { TermsStep } from './TermsStep';
import { useMustReadTerms } from './useMustReadTerms';

/** Where the buyer of a trade pays; before that, whatever the buyer must have read or be ready for. */
export function TradePaymentInfoSection({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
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
  const mustBeReady = useSelector(selectUserRemittanceReadinessConfirmationEnabled);
  const [isReady, setReady] = useState(false);

  const place = useNextFocus(mustReadTerms || isReady);

  const { trade, banking_memo } = tradeWithRole;
  if (mustReadTerms) return <TermsStep tradeWithRole={tradeWithRole} />;
  if (isAskedToPay(tradeWithRole) && mustBeReady && !isReady)
    return (
      <RemittanceReadinessConfirmation
        fiatAmount={trade.fiat_amount}
        currency={trade.fiat_currency}
        fiatDepositMemo={banking_memo}
        needConfirmAmount={!isFiatToken(trade.coin_currency)}
        needConfirmMemo={Boolean(banking_memo)}
        onConfirm={() => setReady(true)}
      />
    );
  return (
    <View {...place}>
      <PaymentInformationPanel tradeWithRole={tradeWithRole} />
    </View>
  );
}

const styles = StyleSheet.create({ boxed: { marginBottom: 12 } });
