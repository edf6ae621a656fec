/*
 * Lets a visitor enter an amount of money, see what it comes to in the current coin, and go on to
 * matching offers. Side and amount are the only state; price and result are worked out again on
 * each render. The side picks the price, the labels, the colours and the kind of offers opened.
 * The amount is money on both sides: what one pays when buying, what one gets when selling.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency, divide, formatCoinAmount, getCurrentCoin, parseFloatAmount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useBidAskAdsRate } from '@/core/market';
import type { Amount } from '@/core/market/records';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { VText } from '@/ui/kit/VText';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';

/**
 * The order is that of the tabs: index 0 is buy, 1 is sell. The panel translates both ways between
 * index and side, and an index outside the list falls back to buy.
 */
const sides = ['buy', 'sell'] as const;
const looks = { buy: 'green500', sell: 'red500' } as const;

/** In US dollars: what somebody may want to try first. */
const FIRST_AMOUNT = 200;

/** A round one in the reader's money; none while nobody knows what that is worth. */
const firstAmount = (rate: Amount = 0) => String(Number((FIRST_AMOUNT * Number(rate)).toPrecision(1)) || '');

/** How much one wants to trade, what it comes to at today's price, and the offers for it. */
export function TradePanel() {
  const stateGo = useStateGo();
  // Upper case because it is the key into the currency rates below, and it goes into the offers
  // query in that form too.
  const currency = useServerEnv('current_currency', '').toUpperCase();
  const rates = useServerEnv('currency_rates', {});
  const coin = getCurrentCoin();
  const { ask, bid } = useBidAskAdsRate(undefined, coin);
  const [side, setSide] = useState<(typeof sides)[number]>('buy');
  // Worked out only on the first render, so a later change of rates or currency does not overwrite
  // what was typed. A rate of 18.5 gives 200 × 18.5 = 3700, rounded to one digit: '4000'. Without
  // a rate the product is 0 and the field starts empty.
  const [amount, setAmount] = useState(() => firstAmount(rates[currency]));
  // A buyer is shown the ask price and a seller the bid.
  const price = side === 'buy' ? ask : bid;
  // Without a price, or with an amount that is empty or zero, this stays undefined and the panel
  // shows '--'. At a price of 2,000,000 an amount of 4000 comes to 0.002.
  const result = price && parseFloatAmount(amount) > 0 ? divide(amount, price) : undefined;
  // Only selling is named in the payload; for buying the type stays undefined. The amount goes
  // along as it stands in the field, even when empty.
  const openOffers = () =>
    stateGo({
      type: 'root.landing',
      payload: { mode: coin, type: side === 'sell' ? side : undefined },
      query: { amount, currency },
    });
  return (
    <View style={styles.card}>
      <SegmentTab
        tabs={sides.map(one => ({ name: translate(one) }))}
        currentTab={sides.indexOf(side)}
        onChangeTab={index => setSide(sides[index] ?? 'buy')}
        activeTextColor={looks[side]}
      />
      <NumberFormatInput
        testID="home-amount"
        label={translate(side === 'buy' ? 'quick_amount_pay' : 'quick_amount_get')}
        value={amount}
        onChangeText={setAmount}
        right={displayCurrency(currency)}
      />
      <View style={styles.result}>
        <VText type="l4" color="text600">
          {translate(side === 'buy' ? 'quick_result_get' : 'quick_result_sell')}
        </VText>
        <VText type="l4" bold testID="home-result">
          {result === undefined
            ? '--'
            : `${formatCoinAmount(result, coin, { stripInsignificantZeros: true })} ${displayCurrency(coin)}`}
        </VText>
      </View>
      <Button fullWidth title={translate('home_see_offers')} backgroundColor={looks[side]} onPress={openOffers} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 340, gap: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  result: { flexDirection: 'row', justifyContent: 'space-between' },
});
