/*
 * Lists the figures of one investment as labelled rows and leaves out those that don't apply to
 * its status. It works from the record alone and keeps no state. The row for the risk joins a
 * level with an explanation that is fed from the same loan, coin and leverage.
 */
import { StyleSheet, View } from 'react-native';
import { formatCoinAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Fact, Facts } from '@/ui/shared/Facts';
import { ownCapital } from '../figures';
import type { InvestmentRecord } from '../records';
import { LiquidityRiskExplanation, MarginInvestmentLiquidityRiskLevel } from '../risk';

const usdt = (amount: string | number) => formatCoinAmount(amount, 'usdt', { unitFormat: 'unit' });

/** What was paid, what was lent, and when. */
export function InvestmentFacts({ investment }: { investment: InvestmentRecord }) {
  // The loan may be text, so Number() converts it before the comparison below; null and '0' both
  // become 0 and hide its row.
  const { ref, status, base_coin, base_amount, margin_leverage, zorv_close_counter_amount: loan } = investment;
  // A timestamp of 0 or null isn't greater than 0, so a moment that hasn't come yet gets no row.
  const { liquidity_risk_level: risk, started_at_timestamp: started, stopped_at_timestamp: stopped } = investment;
  // For these two neither "lent" nor "repaid" would be true, so the loan is left out even when the
  // record carries an amount.
  const hasNeverStarted = status === 'aborted' || status === 'rejected';
  return (
    <Facts>
      <Fact label={translate('starting_amount')}>{usdt(ownCapital(investment))}</Fact>
      {Number(loan) > 0 && !hasNeverStarted && (
        <Fact label={translate(status === 'stopped' ? 'investment_loan_repaid' : 'loan_capital')}>{usdt(loan)}</Fact>
      )}
      {status === 'started' && margin_leverage > 1 && risk && (
        <Fact label={translate('investment_risk')}>
          <View style={styles.risk}>
            <MarginInvestmentLiquidityRiskLevel level={risk} />
            <LiquidityRiskExplanation
              marginLeverage={margin_leverage}
              baseAmount={base_amount}
              baseCoin={base_coin}
              zorvCloseCounterAmount={loan}
            />
          </View>
        </Fact>
      )}
      {started > 0 && <Fact label={translate('investment_started_time')}>{formatDateTime(started)}</Fact>}
      {stopped > 0 && <Fact label={translate('investment_stopped_time')}>{formatDateTime(stopped)}</Fact>}
      <Fact label={translate('investment_ref')}>
        <CopiableArea noBorder fitContent sm name={translate('investment_ref')} value={ref} />
      </Fact>
    </Facts>
  );
}

const styles = StyleSheet.create({ risk: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
