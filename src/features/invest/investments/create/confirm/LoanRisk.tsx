/*
 * Warns about a loan in general terms and, once the amounts are known, with the price and the loss
 * in the user's own figures. The investment's worth at liquidation is the base of both: divided by
 * the coins it gives the price, and less the loan it gives what is left of the user's money.
 */
import { View } from 'react-native';
import { displayCurrency, divide, parseFloatAmount, subtract } from '@/core/amounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { VText } from '@/ui/kit/VText';
import { inCoin } from '../../../coin-input';
import { liquidatedWorth } from '../../figures';
import { type InvestmentValues, loanOf } from '../form/calculations';
import { LiquidationWarning } from './LiquidationWarning';

interface Props {
  values: InvestmentValues;
  counterCoin: string;
}

/** What somebody with a loan can lose, and at which price. */
export function LoanRisk({ values, counterCoin }: Props) {
  const { baseCoin, baseAmount, marginLeverage, counterAmount } = values;
  const loan = loanOf(values);
  // With 200 USDT of one's own, a loan of 200, 8 coins and a worth of 320, the price is 320 / 8 =
  // 40. After the loan 120 remain, so the loss is 200 - 120 = 80.
  const worth = liquidatedWorth(marginLeverage, loan);
  // The sentence needs both amounts above zero. Without coins the price would be a division by
  // zero, so only the general warning stays.
  const own = parseFloatAmount(counterAmount);
  return (
    <AlertSection type="warning" hideCloseBtn testID="loan-risk">
      <View style={{ gap: 8, flexShrink: 1 }}>
        <LiquidationWarning marginLeverage={marginLeverage} />
        {own > 0 && parseFloatAmount(baseAmount) > 0 && (
          <VText>
            {translate('invest_loss_with_loan', {
              coin: displayCurrency(baseCoin),
              price: inCoin(divide(worth, parseFloatAmount(baseAmount)), counterCoin),
              loss: inCoin(subtract(own, subtract(worth, loan)), counterCoin),
              amount: inCoin(own, counterCoin),
            })}
          </VText>
        )}
      </View>
    </AlertSection>
  );
}
