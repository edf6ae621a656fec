import { displayCurrency, fiatTokenToCurrency, formatCoinAmount, formatFiatAmount, isFiatToken } from '@/core/amounts';
import { translate } from '@/i18n';
import type { OfferRecord, OfferType } from '../../offers/records';
import type { PreparedTrade } from '../records';

/** The last question before a trade, in one sentence: who gives what to whom. */
export function confirmationMessage(type: OfferType, offer: OfferRecord, { coin_amount, fiat_amount }: PreparedTrade) {
  const { coin_currency: coin, currency, username: user } = offer;
  const money = formatFiatAmount(fiat_amount, currency, { unitFormat: 'unit' });
  // The exchange's own token is money in the wallet: who buys it pays in, who sells it pays out.
  if (isFiatToken(coin))
    return translate(type === 'buy' ? 'quick_deposit_confirmation' : 'quick_withdraw_confirmation', {
      fiatTokenAmountFormatted: `${formatCoinAmount(coin_amount, coin)} ${displayCurrency(fiatTokenToCurrency(coin))}`,
      fiatAmountFormatted: money,
      user,
    });
  return translate(`quick_${type}_confirmation`, {
    coinCurrency: displayCurrency(coin),
    user,
    coinAmount: formatCoinAmount(coin_amount, coin, { stripInsignificantZeros: true }),
    totalAmountFormatted: money,
    offerCurrency: displayCurrency(currency),
  });
}
