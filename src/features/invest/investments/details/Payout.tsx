/*
 * Puts one figure in front, own capital plus profit, with the profit in money and percent below
 * it. The sum is the same for a running, an ending and a stopped investment; the status and
 * isEnding change the wording.
 */
import { StyleSheet, View } from 'react-native';
import { add, formatCoinAmount, formatFixedNumber } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ownCapital, profitPercentage } from '../figures';
import { InvestmentProfitAndLoss } from '../InvestmentProfitAndLoss';
import type { InvestmentRecord } from '../records';

/** What its owner gets for an investment, or got: the figure that matters. */
export function Payout({ investment, isEnding }: { investment: InvestmentRecord; isEnding: boolean }) {
  const { status, current_profit } = investment;
  // Own capital of 1000 and a profit of '-400' give 600.00 USDT. The profit can be text, which +
  // would append instead of adding.
  const amount = formatCoinAmount(add(ownCapital(investment), current_profit), 'usdt', { unitFormat: 'unit' });
  // The status is tested first, so a stopped investment reads as paid out whatever isEnding says.
  const label = status === 'stopped' ? 'investment_paid_out' : `investment_payout_${isEnding ? 'coming' : 'now'}`;
  const percentage = formatFixedNumber(profitPercentage(investment), null, 1);
  return (
    <View testID="investment-payout">
      <VText color="text500">{translate(label)}</VText>
      <VText type="d4">{amount}</VText>
      <View style={styles.profit}>
        <InvestmentProfitAndLoss withLabel status={status} profit={current_profit} />
        <VText color="text500">{`(${inPercent(percentage)})`}</VText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  profit: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
