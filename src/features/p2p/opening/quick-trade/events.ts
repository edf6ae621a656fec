/*
 * Turns offers into the fields that analytics expects, and sends the two events of buying a coin
 * for a merchant.
 */
import { toUpperCase } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import type { OfferRecord } from '../../offers/records';

export const offerFacts = ({ coin_currency, currency }: OfferRecord) => ({
  coin_name: toUpperCase(coin_currency),
  unit: toUpperCase(currency),
});

/** Buying a coin in order to pay a merchant is counted for itself. */
export const merchantEvents = {
  // The coin is the source here and the fiat the destination. An offer with currency 'VND' and
  // coin 'btc' gives the pair 'VND/BTC'.
  chosen: (offer: OfferRecord, fiatAmount: number, coinAmount: number) =>
    sendEventLog('zorv_pay_select_buy_coin_advertisement', {
      source_amount: coinAmount,
      coin_pair: `${offer.currency}/${toUpperCase(offer.coin_currency)}`,
      rate: offer.price_per_coin,
      destination_amount: fiatAmount,
      seller_id: offer.user_id,
    }),
  confirmed: () => sendEventLog('zorv_pay_confirm_buy_an_advertisement'),
};
