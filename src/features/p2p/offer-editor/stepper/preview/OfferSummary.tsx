/*
 * Lists the facts of an offer for a last look before it is published. Most come from the offer
 * passed in, but its side and the price per coin come from the form, so both must speak of the
 * same offer. Worth and fee are worked out here from the total amount and that price or the fee
 * rate. The account's name comes either from the linked clients in the store or from the typed
 * details, and rows with nothing to tell are left out.
 */
import { useSelector } from 'react-redux';
import { displayCurrency, formatFiatAmount, formatUniAmount, multiply, toUpperCase } from '@/core/amounts';
import { formatTime } from '@/core/dates';
import { linkedAccountName, p2pBankingSlice } from '@/features/wallet/bank-accounts/linked-accounts';
import { comma, inSeries, translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { tradingFeeOf } from '../../../offers/offer-price';
import { getPaymentMethodName, limitsInMoney } from '../../../offers/offer-row';
import type { OfferRecord } from '../../../offers/records';
import { accountFieldsIn, accountName } from '../../../saved-accounts';
import type { OfferFormValues } from '../../records';
import { useCreateEditOffer } from '../form';
import { titleCase } from '../titleCase';

/** The whole offer, as others will find it and as its owner gets or pays it. */
export function OfferSummary({ offer }: { offer: OfferFormValues }) {
  const { offerType, offerPriceCalculator } = useCreateEditOffer();
  // These defaults stand in for undefined, not for null.
  const { coin_currency = '', currency = '', payment_details = {}, tags } = offer;
  const price = offerPriceCalculator.pricePerCoin;
  // Half a coin at 2,550,000,000 is worth 1,275,000,000. The fee is counted in coins, 0.5 × 0.01 =
  // 0.005, and is not taken off the worth.
  const worth = multiply(offer.total_amount ?? 0, price);
  const fee = multiply(offer.total_amount ?? 0, tradingFeeOf(coin_currency));
  const { clients } = useSelector(p2pBankingSlice.select);
  const linkedId = payment_details.p2p_banking_client_id;
  // Compared as strings, because the picker stores the id as a string while a client's own may be
  // a number.
  const linked = clients.find(({ id }) => String(id) === String(linkedId));
  // Linked details hold an id instead of a name. If no client in the store has that id, the
  // account stays empty and its row is not drawn.
  const ownAccount = linkedId ? '' : accountName(payment_details, accountFieldsIn(offer));
  const account = linked ? linkedAccountName(linked) : ownAccount;
  const COIN = toUpperCase(coin_currency);
  // The cast changes nothing at run time: the offer still holds only what the form put there.
  const limits = limitsInMoney(offer as OfferRecord, price);
  return (
    <Facts>
      <Fact testID="preview-price" label={translate(`offer_${offerType}_taker_btc_price`, { coin: COIN })}>
        {formatFiatAmount(price, currency, { coinCurrency: coin_currency, unitFormat: 'unit' })}
      </Fact>
      <Fact label={translate('offer_order_limit')}>
        {`${limits.map(one => formatFiatAmount(one, currency, { stripInsignificantZeros: true })).join(' – ')} ${displayCurrency(currency)}`}
      </Fact>
      <Fact label={translate('payment_method')}>
        {getPaymentMethodName({ offer: offer as OfferRecord, fiatCurrency: currency, separator: comma() }).paymentName}
      </Fact>
      <Fact testID="preview-quantity" label={translate(`offer_total_amount_${offerType}`)}>
        {`${formatUniAmount(offer.total_amount ?? '', coin_currency, { stripInsignificantZeros: true })} ${COIN}`}
      </Fact>
      {fee > 0 && (
        <Fact testID="preview-fee" label={translate('offer_fee')}>
          {`${formatUniAmount(fee, coin_currency, { stripInsignificantZeros: true })} ${COIN}`}
        </Fact>
      )}
      <Fact testID="preview-worth" label={translate(offerType === 'sell' ? 'offer_you_receive' : 'offer_you_pay')}>
        {formatFiatAmount(worth, currency, { unitFormat: 'unit' })}
      </Fact>
      {account && <Fact label={translate('offer_payment_account')}>{account}</Fact>}
      <Fact label={translate('payment_time_limit')}>{formatTime(Number(offer.payment_time), 'minute')}</Fact>
      {tags && tags.length > 0 && (
        <Fact label={translate('offer_tags')}>{inSeries(tags.map(tag => titleCase(tag)))}</Fact>
      )}
      {offer.terms_of_trade && <Fact label={translate('offer_terms')}>{offer.terms_of_trade}</Fact>}
      {offer.auto_reply_message && <Fact label={translate('offer_auto_reply')}>{offer.auto_reply_message}</Fact>}
    </Facts>
  );
}
