/*
 * Stacks the parts that describe an investment and picks them by status. A started one gets its
 * payout, outlook, limits and the note on closing; a stopped one gets its payout and, where a
 * limit explains it, the reason; the others show no payout. While an investment is being ended,
 * what could still be changed disappears and the payout stays.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrencyName } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { abortReasonKeyFromStatusExplanation } from '../abortReason';
import { InvestmentStatusLabel } from '../InvestmentStatusLabel';
import { AwaitingNotice, CoinAmountInfo } from '../item';
import { InvestmentOutlook } from '../outlook/InvestmentOutlook';
import type { InvestmentRecord } from '../records';
import { selectIsEnding } from '../slice';
import { AutoCloseLimits } from './AutoCloseLimits';
import { ClosedBy } from './ClosedBy';
import { CloseInstruction } from './CloseInstruction';
import { InvestmentFacts } from './InvestmentFacts';
import { Payout } from './Payout';

/** How an investment stands; while it holds coins, what can become of it. */
export function InvestmentSummary({ investment }: { investment: InvestmentRecord }) {
  const { ref, status, base_coin, base_amount, margin_leverage, status_explanation } = investment;
  // A record can still say started while its coins are being sold; this flag, looked up by ref in
  // the store, tells the two apart.
  const isEnding = useSelector((state: RootState) => selectIsEnding(state, ref));
  // The explanation is looked up for aborted investments alone. One that contains
  // handle_order_cancelled, for example, leads to the sentence about too few coins in the market.
  const reason = status === 'aborted' && abortReasonKeyFromStatusExplanation(status_explanation);
  const hasNeverStarted = status === 'aborted' || status === 'rejected';
  const isOpen = status === 'started';
  // The live region has screen readers announce a new status politely, without breaking into what
  // they are saying. Of the leverages, exactly 2 is marked as a margin investment.
  return (
    <View style={styles.summary}>
      <VText heading={2} type="h4">
        {displayCurrencyName(base_coin)}
      </VText>
      <CoinAmountInfo baseCoin={base_coin} baseAmount={base_amount} isMarginInvestment={margin_leverage === 2} />
      <View aria-live="polite" style={styles.standing}>
        {status === 'awaiting' ? (
          <AwaitingNotice {...investment} />
        ) : (
          <InvestmentStatusLabel status={status} isEnding={isEnding} />
        )}
        {reason && <VText color="text600">{translate(reason)}</VText>}
        {hasNeverStarted && <VText color="text600">{translate('investment_nothing_taken')}</VText>}
      </View>
      {(isOpen || status === 'stopped') && <Payout investment={investment} isEnding={isEnding} />}
      {status === 'stopped' && <ClosedBy investment={investment} />}
      {isOpen && !isEnding && <InvestmentOutlook investment={investment} />}
      {isOpen && !isEnding && <AutoCloseLimits investment={investment} />}
      <InvestmentFacts investment={investment} />
      {isOpen && !isEnding && <CloseInstruction baseCoin={base_coin} />}
    </View>
  );
}

const styles = StyleSheet.create({ summary: { gap: 16 }, standing: { gap: 8 } });
