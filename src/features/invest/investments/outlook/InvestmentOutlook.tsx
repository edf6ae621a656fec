/*
 * Draws what can still end an investment. One call of outlookOf yields the price, the purchase
 * price and the closing points, and both the scale and the facts are drawn from that one result,
 * so they cannot disagree. Where there is no lower closing point, a sentence says what is at stake
 * instead.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { ownCapital } from '../figures';
import type { InvestmentRecord } from '../records';
import { ClosingPointFact } from './ClosingPointFact';
import { coinPrice } from './coinPrice';
import { outlookOf } from './outlookOf';
import { PriceScale } from './PriceScale';

/** What can still happen to an investment that holds coins, and how far away that is at this moment. */
export function InvestmentOutlook({ investment }: { investment: InvestmentRecord }) {
  const outlook = outlookOf(investment);
  // low is undefined only without a stop-loss and without a known liquidation. With leverage 2
  // that means the liquidation is not known, so the sentence names no price.
  const { price, boughtAt, low, high } = outlook;
  // Shown only in the sentence for an investment without a loan.
  const own = formatCoinAmount(ownCapital(investment), 'usdt', { unitFormat: 'unit' });
  return (
    <View style={styles.outlook}>
      <PriceScale {...outlook} />
      <Facts>
        <Fact testID="price-of-coin" label={translate('investment_price_now')}>
          {coinPrice(investment, price)}
        </Fact>
        <Fact label={translate('investment_bought_at')}>{coinPrice(investment, boughtAt)}</Fact>
        {high && <ClosingPointFact investment={investment} point={high} />}
        {low && <ClosingPointFact investment={investment} point={low} />}
      </Facts>
      {!low && (
        <VText color="text600">
          {investment.margin_leverage > 1
            ? translate('investment_closes_for_loan')
            : translate('investment_risk_of_all', { coin: displayCurrency(investment.base_coin), amount: own })}
        </VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ outlook: { gap: 12 } });
