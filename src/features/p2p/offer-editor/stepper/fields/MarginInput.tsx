import { divide, invalidAmount, multiply, parseFloatAmount, withPrecision } from '@/core/amounts';
import { translate } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { usePricePerCoin } from '../../../offers/offer-price';
import { useMarketPrice } from '../../standing';
import { useCreateEditOffer } from '../form';
import { RequiredName } from './RequiredName';

/** Where a price that follows the market stands to it. */
export function MarginInput() {
  const { offer, price, margin, setMargin, errors, touched } = useCreateEditOffer();
  const priceNow = usePricePerCoin(offer);
  const marketPrice = useMarketPrice(offer);
  // Written in money for a dollar, the price has no margin of its own: what it comes to now is shown.
  const ratio = price ? withPrecision(divide(priceNow, marketPrice ?? Number.NaN), 5) : margin;
  return (
    <NumberFormatInput
      testID="margin"
      size="lg"
      label={<RequiredName>{translate('offer_margin')}</RequiredName>}
      value={invalidAmount(ratio) ? '' : String(multiply(ratio, 100))}
      onChangeText={text => setMargin(text && String(divide(parseFloatAmount(text), 100)))}
      maxPrecision={3}
      right="%"
      error={touched.margin && (errors.margin ?? errors.price)}
    />
  );
}
