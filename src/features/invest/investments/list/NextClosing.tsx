/*
 * Draws the price scale of an open investment with one line of text below it. Both use the same
 * outlookOf result, so they cannot disagree.
 */
import { View } from 'react-native';
import { formatFixedNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { coinPrice } from '../outlook/coinPrice';
import { outlookOf } from '../outlook/outlookOf';
import { PriceScale } from '../outlook/PriceScale';
import type { InvestmentRecord } from '../records';

/** How far an open investment is from being closed with a loss, at a glance. */
export function NextClosing({ investment }: { investment: InvestmentRecord }) {
  const outlook = outlookOf(investment);
  // May be missing. Then a leverage above 1 still gets a text about the loan, so that it does not
  // read as if nothing could close it.
  const { low } = outlook;
  return (
    <View>
      <PriceScale {...outlook} />
      <VText type="l4" color="text600">
        {low
          ? translate('investment_next_closing', {
              price: coinPrice(investment, low.price),
              percentage: formatFixedNumber(low.distance, null, 1),
            })
          : translate(investment.margin_leverage > 1 ? 'investment_closes_for_loan' : 'investment_no_closing')}
      </VText>
    </View>
  );
}
