import { displayCurrency, fiatTokenToCurrency, formatCoinAmount, formatFiatAmount, isFiatToken } from '@/core/amounts';
import { inSeries, pmTranslate, translate } from '@/i18n';
import { asPaid, getPaymentMethodsV2 } from '../../offers/offer-price';
import type { OfferRecord, OfferType } from '../../offers/records';
import type { PreparedTrade } from '../records';

/** The last question before a trade, in one sentence: who gives what to whom. */
export function confirmationMessage(type: OfferType, offer: OfferRecord, { coin_amount, fiat_amount }: PreparedTrade) {
  const { coin_currency: coin, currency, username: user } = offer;
  const money = formatFiatAmount(fiat_amount, currency, { unitFormat: 'unit' });
  // The exchange's own token is money in the wallet: who buys it pays in, who sells it pays out.
  if (isFiatToken(coin)) {
    const facts = {
      fiatTokenAmountFormatted: `${formatCoinAmount(coin_amount, coin)} ${displayCurrency(fiatTokenToCurrency(coin))}`,
      fiatAmountFormatted: money,
      user,
    };
    if (type === 'buy') return translate('quick_deposit_confirmation', facts);
    if (asPaid(offer.payment_method) === 'local_bank') return translate('quick_withdraw_confirmation', facts);
    const ways = getPaymentMethodsV2(offer).map(method => pmTranslate({ method, currency, withoutCurrency: true }));
    return translate('quick_withdraw_by_confirmation', { ...facts, method: inSeries(ways) });
  }
  return translate(`quick_${type}_confirmation`, {
    coinCurrency: displayCurrency(coin),
    user,
    coinAmount: formatCoinAmount(coin_amount, coin, { stripInsignificantZeros: true }),
    totalAmountFormatted: money,
    offerCurrency: displayCurrency(currency),
  });
}
