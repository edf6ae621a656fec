/*
 * Lists the facts of an offer: the ways to pay, the time to pay, the usual duration of a trade and
 * the coins available. The two times are left out when the offer doesn't have them.
 */
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { formatDurationInSymbols } from '@/core/dates';
import { pmTranslate, translate } from '@/i18n';
import { Fact, Facts } from '../../Facts';
import type { OfferRecord } from '../../records';

interface OfferAdvertisementProps {
  offer: OfferRecord;
  /** The names of all ways to pay. */
  paymentMethod: string[];
}

/** How the trade would go. */
export function OfferAdvertisement({ offer, paymentMethod }: OfferAdvertisementProps) {
  // `offer_type` is the owner's side: on a "sell" offer the reader buys, and so reads "you pay
  // by".
  const { offer_type, currency, coin_currency: coin, payment_time, trade_completion_time: usual } = offer;
  const ways = paymentMethod.map(method => pmTranslate({ method, currency, withoutCurrency: true }));
  // The payment time is tested against undefined, so a 0 would still be shown. The usual time must
  // be a number, which leaves out null as well.
  return (
    <Facts>
      <Fact label={translate(offer_type === 'sell' ? 'offer_you_pay_by' : 'offer_you_are_paid_by')}>
        {ways.join(', ')}
      </Fact>
      {payment_time !== undefined && (
        <Fact label={translate('offer_payment_time')}>
          {translate('offer_minutes_to_pay', { minutes: payment_time })}
        </Fact>
      )}
      {typeof usual === 'number' && (
        <Fact label={translate('trade_completion_time')}>{formatDurationInSymbols(usual) ?? ''}</Fact>
      )}
      <Fact label={translate('offer_available')}>
        {`${formatCoinAmount(offer.total_amount, coin, { stripInsignificantZeros: true })} ${displayCurrency(coin)}`}
      </Fact>
    </Facts>
  );
}
