/*
 * Words the page's heading from the reader's side: first the coloured part with the coin, then the
 * currency and the ways to pay. Each payment method is put into words by itself, and the results
 * are joined into one series for the translated sentence.
 */
import { spokenCurrencyName, toUpperCase } from '@/core/amounts';
import { inSeries, pmTranslate, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { asPaid, namesIn } from '../../offer-price';
import { isGiftCardOffer } from '../../offerKind';
import type { OfferRecord } from '../../records';

/** What the reader would do: "Buy Bitcoin · Bank transfer · VND". */
export function OfferTitle({ offer, isLgScreen }: { offer: OfferRecord; isLgScreen: boolean }) {
  const { offer_type, coin_currency, currency, payment_method, gift_card_type } = offer;
  // `offer_type` is the owner's side: who answers a "sell" offer buys.
  const buys = offer_type === 'sell';
  // For a gift card offer the method is taken whole, as the only entry; otherwise the field is
  // split into its names.
  const methods = isGiftCardOffer({ paymentMethod: payment_method }) ? [payment_method] : namesIn(payment_method);
  const giftCardType = inSeries(namesIn(gift_card_type));
  const ways = methods.map(method =>
    pmTranslate({ method: asPaid(method), currency, giftCardType, withoutCurrency: true }),
  );
  // The placeholder called `giftCardType` in `offer_title_v2` takes the whole series of ways,
  // whatever they are.
  return (
    <VText heading={1} type={isLgScreen ? 'h2' : 'l3'} bold testID="offer-title">
      <VText color={buys ? 'green600' : 'red500'}>
        {translate(buys ? 'offer_buy_coin' : 'offer_sell_coin', { coin: spokenCurrencyName(coin_currency) })}
      </VText>
      {` ${translate('offer_title_v2', { currency: toUpperCase(currency), giftCardType: inSeries(ways) })}`}
    </VText>
  );
}
