import { formatFiatAmount, multiply, toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { decimalsOf } from '../../rules';
import { useCreateEditOffer } from '../form';
import { RequiredName } from './RequiredName';

/** All that is sold or bought, and what it comes to. */
export function QuantityInput() {
  const { quantity, setQuantity, assetValue, withFiatValue, offerType, offerPriceCalculator, errors, touched } =
    useCreateEditOffer();
  const worth = multiply(quantity || Number.NaN, offerPriceCalculator.pricePerCoinBeforeFee);
  const amount = formatFiatAmount(worth, withFiatValue, { unitFormat: 'unit' });
  return (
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
  );
}
