/*
 * Renders two linked amount inputs on the surrounding Formik values. Typing in one notes its name
 * in a ref and sends the new text through `withOtherAmounts`, which derives the other amount and
 * the total with the loan. An effect repeats that calculation from the field typed last whenever
 * the price ladder, a coin or the leverage changes.
 */
import { useFormikContext } from 'formik';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useCoinAccount } from '@/core/accounts';
import { displayCurrency } from '@/core/amounts';
import { CoinAmount } from '@/features/wallet/dashboard/amount-input';
import { translate } from '@/i18n';
import { digitsOf } from '../../../coin-input';
import { useAccumulatedPriceLadder } from '../../useAccumulatedPriceLadder';
import { type AmountName, type InvestmentValues, withOtherAmounts } from './calculations';
import { OwnMoney } from './OwnMoney';

/** Money and coins: whichever is typed, the other follows, also when the price moves. */
export function AmountFields({ counterCoin }: { counterCoin: string }) {
  const { values, setValues, errors, touched } = useFormikContext<InvestmentValues>();
  const { baseCoin, marginLeverage } = values;
  const hasAccount = useCoinAccount(counterCoin) !== undefined;
  const ladder = useAccumulatedPriceLadder(baseCoin + counterCoin);
  // Starts with the money field, because the form opens with at most that one filled: the first
  // run of the effect then derives the coins from it.
  const typed = useRef<AmountName>('counterAmount');
  useEffect(() => {
    // `false` skips validation, so a price move alone does not validate the form.
    void setValues(withOtherAmounts(values, counterCoin, typed.current), false);
  }, [ladder, baseCoin, marginLeverage, counterCoin]);

  const field = (name: AmountName, coin: string) => ({
    name,
    inputTestID: name,
    size: 'lg' as const,
    coinCurrency: coin,
    maxPrecisions: digitsOf(coin),
    onChange({ target: { value } }: { target: { value?: unknown } }) {
      typed.current = name;
      // The new text is merged in first, since `values` still holds what was there at the last
      // render.
      void setValues(withOtherAmounts({ ...values, [name]: String(value ?? '') }, counterCoin, name));
    },
  });
  // Formik marks the fields as touched on submit, so pressing the button with nothing typed shows
  // the message too.
  const error = touched.counterAmount ? errors.counterAmount : undefined;
  return (
    <>
      <View style={{ gap: 4 }}>
        <CoinAmount
          {...field('counterAmount', counterCoin)}
          label={translate('starting_amount')}
          showMaxButton={hasAccount}
          hasError={error !== undefined}
          message={error}
        />
        <OwnMoney counterCoin={counterCoin} wanted={values.counterAmount} />
      </View>
      <CoinAmount
        {...field('baseAmount', baseCoin)}
        label={translate('amount_of_coin', { coinName: displayCurrency(baseCoin) })}
      />
    </>
  );
}
