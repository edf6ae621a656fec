/*
 * Edits the fixed price as text in the offer's money, with the market price shown for comparison.
 * The market price is only a hint: it is not written into the field, and typing goes to
 * setUnitPrice alone. The allowed decimals depend on both the money and the coin.
 */
import { displayCurrency, formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { priceDecimalsOf } from '../../rules';
import { useMarketPrice } from '../../standing';
import { useCreateEditOffer } from '../form';
import { useOfferModalInfo } from '../OfferModalInfo';
import { RequiredName } from './RequiredName';

/** The owner's price for one coin, which stays until they change it. */
export function UnitPriceInput() {
  const { offer, unitPrice, setUnitPrice, assetValue, withFiatValue, errors, touched } = useCreateEditOffer();
  const { onOpen } = useOfferModalInfo();
  const marketPrice = useMarketPrice(offer);
  // Formatted even when there is no market price yet; the hint is then left out, because info
  // tests marketPrice itself and not this text.
  const price = formatFiatAmount(marketPrice, withFiatValue, { coinCurrency: assetValue, unitFormat: 'unit' });
  return (
    <NumberFormatInput
      testID="unit-price"
      size="lg"
      label={<RequiredName>{translate('offer_unit_price')}</RequiredName>}
      placeholder={translate('offer_enter_your_price')}
      value={unitPrice}
      onChangeText={setUnitPrice}
      maxPrecision={priceDecimalsOf(withFiatValue, assetValue)}
      right={displayCurrency(withFiatValue)}
      info={marketPrice && translate('offer_market_price', { price })}
      onPressInfo={() => onOpen('unit_price')}
      error={touched.fixed_coin_price && errors.fixed_coin_price}
    />
  );
}
