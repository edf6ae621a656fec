/*
 * Shows the present profit or loss in one row that wraps when it is too narrow: the wording first,
 * then the percentage and the amount. It computes nothing and relies on the form for figures that
 * agree with each other.
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { InvestmentProfitAndLoss } from '../InvestmentProfitAndLoss';
import type { InvestmentStatus } from '../records';

interface Props {
  /**
   * Chooses both the wording and the colour.
   */
  isLoss: boolean;
  /**
   * Comes without a sign, since the form passes the absolute value; `isLoss` alone tells a loss
   * from a profit here.
   */
  formatedCurrentProfitPercentage: string;
  status: InvestmentStatus;
  currentProfit: Amount;
}

/** What closing right now would bring, to compare the limits with. */
export const InvestAutoCloseNote = ({
  isLoss,
  formatedCurrentProfitPercentage: percentage,
  status,
  currentProfit,
}: Props) => (
  <View style={styles.note}>
    <VText bold>{translate(isLoss ? 'setup_auto_close_current_loss' : 'setup_auto_close_current_profit')}</VText>
    <View style={styles.figures}>
      <VText bold color={isLoss ? 'red500' : 'green500'}>
        {inPercent(percentage)}
      </VText>
      <InvestmentProfitAndLoss status={status} profit={currentProfit} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
