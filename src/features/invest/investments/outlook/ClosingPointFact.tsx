/*
 * Draws one closing point as a labelled fact of three lines: the price, how far away it is in
 * percent, and the payout. The point arrives fully worked out from the caller; here its reason
 * picks the wording and its numbers are formatted.
 */
import { StyleSheet, View } from 'react-native';
import { formatCoinAmount, formatFixedNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import type { InvestmentRecord } from '../records';
import { coinPrice } from './coinPrice';
import type { ClosingPoint } from './outlookOf';

/** At which price an investment ends by itself, how far away that is, and what its owner gets then. */
export function ClosingPointFact({ investment, point }: { investment: InvestmentRecord; point: ClosingPoint }) {
  const { reason, price, distance, payout } = point;
  // Only take_profit is worded as a higher price, in green. Other reasons read as lower, in red.
  const isAbove = reason === 'take_profit';
  // One decimal, so a distance of 20 reads 20.0.
  const percentage = formatFixedNumber(distance, null, 1);
  return (
    <Fact testID={`closes-by-${reason}`} label={translate(`investment_closes_${reason}`)}>
      <View style={styles.point}>
        <VText bold align="right">
          {coinPrice(investment, price)}
        </VText>
        <VText align="right" color={isAbove ? 'green500' : 'red500'}>
          {translate(isAbove ? 'investment_price_higher' : 'investment_price_lower', { percentage })}
        </VText>
        <VText type="l4" align="right" color="text500">
          {translate('investment_payout_then', { amount: formatCoinAmount(payout, 'usdt', { unitFormat: 'unit' }) })}
        </VText>
      </View>
    </Fact>
  );
}

/**
 * Keeps the three lines at the right edge, whatever their widths.
 */
const styles = StyleSheet.create({ point: { alignItems: 'flex-end' } });
