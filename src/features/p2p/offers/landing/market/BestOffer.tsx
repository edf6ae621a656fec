/*
 * Takes the best offer that useOffersFound gives for the market and turns the typed amount into
 * its counterpart: money for coins, or coins for money. Result does the sum with the offer's price
 * after tax, the button hands the same offer to the opener from useOpenOffer, and Who names its
 * owner, payment method and usual time. The typed amount comes in through input, which the parent
 * also gives to the amount field, so the two stay in step.
 */
import { StyleSheet, View } from 'react-native';
import { divide, formatCoinAmount, formatFiatAmount, multiply, parseFloatAmount } from '@/core/amounts';
import { comma, translate } from '@/i18n';
import { FieldBox } from '@/ui/base/field/FieldBox';
import { Button } from '@/ui/kit/Button';
import { KitField } from '@/ui/kit/KitField';
import { VText } from '@/ui/kit/VText';
import { useOffersFound } from '../../best-offers/useOffersFound';
import { usePriceAfterTax } from '../../offer-price';
import { useGeneration } from '../../offer-row/generation';
import { getPaymentMethodName } from '../../offer-row/paymentMethodName';
import { usualTime } from '../../offer-row/usualTime';
import type { OfferRecord } from '../../records';
import { CoinSelector } from '../CoinSelector';
import { useOpenOffer } from '../useOpenOffer';
import type { BoardProps } from './board';

type Props = Pick<BoardProps, 'market' | 'input'>;

/** What the typed amount comes to with the best offer, and the way to take it. */
export function BestOffer({ market, input }: Props) {
  // Until there is a best offer the button stays disabled and Who is left out, but Result still
  // renders and keeps its place.
  const { best, search } = useOffersFound(market);
  // Built from the search that was answered, not from what is being typed. When this gives nothing
  // back, the button is left out altogether.
  const open = useOpenOffer(search?.answered);
  const buys = market.side === 'buy';
  return (
    <View style={styles.block}>
      <Result market={market} input={input} best={best} />
      {open && (
        <Button
          fullWidth
          title={translate(buys ? 'market_buy_best' : 'market_sell_best')}
          backgroundColor={buys ? 'green500' : 'red500'}
          disabled={!best || search?.loading}
          onPress={() => best && open(best)}
        />
      )}
      {best && <Who offer={best} />}
    </View>
  );
}

/** The other side of the amount: money for coins, or coins for money. */
function Result({ market, input, best = {} as OfferRecord }: Props & { best?: OfferRecord }) {
  const { coin, side, query } = market;
  // An amount of one country's money says nothing about an offer in another's.
  const isComparable = input.isInCoins || best.currency === input.amountCurrency;
  // A hook has to run on every render, so an offer that can't be compared is replaced by an empty
  // object instead of skipping the call.
  const price = usePriceAfterTax(isComparable ? best : {});
  const amount = parseFloatAmount(input.amount);
  // Coins are multiplied by the price and money is divided by it. At a price of 25,000, typing 0.5
  // coins gives 12,500 in money, and typing 1,000 in money gives 0.04 coins.
  const result = input.isInCoins
    ? formatFiatAmount(multiply(amount, price), best.currency, { showDash: true, unitFormat: 'unit' })
    : formatCoinAmount(divide(amount, price), coin, { showDash: true, stripInsignificantZeros: true });
  // True when the result is what the user hands over: a buyer who typed coins pays money, a seller
  // who typed money gives coins. In the other two cases the result is what they get.
  const isPaid = (side === 'buy') === input.isInCoins;
  return (
    <KitField
      labelProps={{ color: useGeneration() === 'classic' ? 'white' : undefined }}
      label={translate(isPaid ? (side === 'buy' ? 'quick_result_pay' : 'quick_result_sell') : 'quick_result_get')}
    >
      {/* The coin is chosen beside its own amount, never beside money. */}
      <FieldBox height={56} right={!input.isInCoins && <CoinSelector coinCurrency={coin} query={query} isShort />}>
        <VText type="l2" bold style={styles.result} testID="amount-result">
          {amount > 0 ? result : '--'}
        </VText>
      </FieldBox>
    </KitField>
  );
}

function Who({ offer }: { offer: OfferRecord }) {
  const { username, currency } = offer;
  // Any of the three parts may come out empty; the filter below drops it, so that no separator is
  // left dangling.
  const { paymentName } = getPaymentMethodName({ offer, fiatCurrency: currency, separator: comma() });
  return (
    <VText type="l4" color={useGeneration() === 'classic' ? 'lightPurple800' : 'text500'} align="center">
      {[username, paymentName, usualTime(offer)].filter(Boolean).join(' · ')}
    </VText>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  result: { flex: 1, alignSelf: 'center', fontVariant: ['tabular-nums'] },
});
