/*
 * Writes the offer's title, with the reader's action in colour before the ways to pay and the
 * currency.
 */
import { useMemo } from 'react';
import { toUpperCase } from '@/core/amounts';
import { pmTranslate, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { isGiftCardOffer } from '../../../trading/offerKind';
import { namesIn } from '../../offer-price';
import type { OfferRecord } from '../../records';

/** What the reader would do: "[Buy] with Vietcombank, in VND". */
export function OfferTitle({ offer, isLgScreen }: { offer: OfferRecord; isLgScreen: boolean }) {
  const { offer_type, currency, payment_method, gift_card_type } = offer;
  // The owner's side turned round: a "sell" offer shows a green "buy", the others a red "sell".
  const buys = offer_type === 'sell';
  const title = useMemo(() => {
    // A gift card offer keeps its payment method as one entry, and its card types go into the
    // translated name. Other offers may name several methods, which are translated one by one and
    // joined by commas.
    const methods = isGiftCardOffer({ paymentMethod: payment_method }) ? [payment_method] : namesIn(payment_method);
    const giftCardType = methods
      .map(method =>
        pmTranslate({ method, currency, giftCardType: namesIn(gift_card_type).join(', '), withoutCurrency: true }),
      )
      .join(', ');
    return translate('offer_title_v2', { currency: toUpperCase(currency), giftCardType });
  }, [payment_method, gift_card_type, currency]);
  return (
    <VText type={isLgScreen ? 'h6' : 'l3'} bold testID="offer-title">
      <VText color={buys ? 'green500' : 'red500'}>{`[${translate(buys ? 'buy' : 'sell')}] `}</VText>
      {title}
    </VText>
  );
}
