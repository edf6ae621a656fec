/*
 * Works out a title from the offer's kind and side, and sets it while the page is the one in
 * front. A page that stays mounted behind another therefore doesn't rename what the reader sees.
 */
import { useContext, useEffect } from 'react';
import { spokenCurrencyName } from '@/core/amounts';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isGiftCardOffer } from '../../offerKind';
import type { OfferRecord } from '../../records';

/** Names the page after what its reader can do there. */
export function useHandleTitle({ payment_method, offer_type, coin_currency }: OfferRecord) {
  const isInFront = useContext(FocusedContext);
  const coin = spokenCurrencyName(coin_currency);
  const title = isGiftCardOffer({ paymentMethod: payment_method })
    ? translate('gift_card')
    : translate(offer_type === 'sell' ? 'offer_buy_coin' : 'offer_sell_coin', { coin });
  // Depends on the finished text, so a new offer object with the same title sets nothing, while
  // coming back to the front sets it again.
  useEffect(() => {
    if (isInFront) setTranslated(title);
  }, [isInFront, title]);
}
