/*
 * Draws two tabs that set coin_price_type in the form. The offer and the rate of its reference
 * exchange give the price of this moment, which is used only to fill a fixed price that is still
 * empty. An offer of a token of a currency gets no tabs.
 */
import { useFormikContext } from 'formik';
import { isFiatToken } from '@/core/amounts';
import { useExchangeRateByExchange } from '@/core/market';
import { translate } from '@/i18n';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { OfferPriceCalculator } from '../../../offers/offer-price';
import type { OfferFormValues } from '../../records';
import { priceDecimalsOf } from '../../rules';

const types = ['fixed', 'dynamic'] as const;

/** Whether the price stays or follows the market. A price that stays begins where the market is now. */
export function CoinPriceTypeSelection() {
  const { values, setValues } = useFormikContext<OfferFormValues>();
  const { coin_currency = '', currency = '', fixed_coin_price, coin_price_type } = values;
  const rate = useExchangeRateByExchange(values.reference_exchange ?? '');
  if (isFiatToken(coin_currency)) return null;

  // This may be no usable number while the rate is unknown. The check for more than zero below
  // fails for NaN too, so the field then stays empty.
  const now = new OfferPriceCalculator(values, rate).pricePerCoinBeforeFee;
  // Type and price are written in one step. A fixed price that is already there wins, so going to
  // and fro between the tabs does not overwrite it.
  const choose = (type: (typeof types)[number]) =>
    void setValues({
      ...values,
      coin_price_type: type,
      fixed_coin_price: fixed_coin_price || (now > 0 ? now.toFixed(priceDecimalsOf(currency, coin_currency)) : ''),
    });
  return (
    <SegmentTab
      testID="coin_price_type"
      currentTab={types.indexOf(coin_price_type ?? 'dynamic')}
      tabs={[{ name: translate('offer_price_type_fixed') }, { name: translate('offer_price_type_dynamic') }]}
      onChangeTab={index => choose(types[index] ?? 'dynamic')}
    />
  );
}
