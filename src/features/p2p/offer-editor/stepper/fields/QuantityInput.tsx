/*
 * Takes the total amount of coins and tells what they come to at the calculator's price. A seller
 * who is logged in also gets OwnCoins, which fills in a quantity made from the balance. That goes
 * through the same setQuantity as typing, so the upper trade limit can follow in both cases.
 */
import {
  add,
  divide,
  formatCoinAmount,
  formatFiatAmount,
  multiply,
  normalizeAmountString,
  toUpperCase,
} from '@/core/amounts';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { tradingFeeOf } from '../../../offers/offer-price';
import { OwnCoins } from '../../../offers/own-coins';
import { decimalsOf } from '../../rules';
import { useCreateEditOffer } from '../form';
import { RequiredName } from './RequiredName';

/** All that is sold or bought, and what it comes to. */
export function QuantityInput() {
  const { quantity, setQuantity, assetValue, withFiatValue, offerType, offerPriceCalculator, errors, touched } =
    useCreateEditOffer();
  const isLoggedIn = useIsLoggedIn();
  // An empty field goes in as NaN, not as 0. The hint below needs a worth above 0, so it stays
  // away until there is an amount.
  const worth = multiply(quantity || Number.NaN, offerPriceCalculator.pricePerCoin);
  const amount = formatFiatAmount(worth, withFiatValue, { unitFormat: 'unit' });
  // The buyer's fee comes on top of what is sold: it has to be there, too.
  const fee = tradingFeeOf(assetValue);
  // With a balance of 101 and a fee of 0.01, 101 / 1.01 gives 100: the 100 sold and the fee of 1
  // on top use up the balance.
  const sellAll = (balance: string) =>
    setQuantity(normalizeAmountString(formatCoinAmount(divide(balance, add(1, fee)), assetValue)));
  return (
    <>
      <NumberFormatInput
        testID="quantity"
        size="lg"
        label={<RequiredName>{translate('quantity')}</RequiredName>}
        value={quantity}
        onChangeText={setQuantity}
        maxPrecision={decimalsOf(assetValue)}
        right={toUpperCase(assetValue)}
        info={worth > 0 && translate(offerType === 'sell' ? 'offer_sells_for' : 'offer_buys_for', { amount })}
        error={touched.total_amount && errors.total_amount}
      />
      {offerType === 'sell' && isLoggedIn && <OwnCoins coin={assetValue} onSellAll={sellAll} />}
    </>
  );
}
