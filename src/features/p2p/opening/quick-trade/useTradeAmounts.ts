import { useExchangeRateByExchange } from '@/core/market';
import { OfferPriceCalculator } from '../../offers/offer-price';
import { bothAmounts } from '../../offers/open-trade-form';
import type { OfferRecord } from '../../offers/records';
import type { PreparedTrade } from '../records';
import type { QuickTradeProps } from './records';

/**
 * What a trade with an offer comes to now, as plain decimals. These are shown, and exactly these are sent: if the price
 * moves while somebody reads, both move.
 */
export function useTradeAmounts(
  offer: OfferRecord | undefined,
  { coinAmount = '', fiatAmount }: Pick<QuickTradeProps, 'coinAmount' | 'fiatAmount'>,
): PreparedTrade {
  const rate = useExchangeRateByExchange(offer?.reference_exchange ?? '');
  if (!offer) return { coin_amount: '', fiat_amount: '' };
  const typed = fiatAmount
    ? ({ name: 'fiatAmount', text: String(fiatAmount) } as const)
    : ({ name: 'amount', text: String(coinAmount) } as const);
  const { pricePerCoinWithTax, pricePerCoinBeforeFee } = new OfferPriceCalculator(offer, rate);
  const { amount, fiatAmount: money } = bothAmounts(typed, { offer, price: pricePerCoinWithTax });
  return { coin_amount: amount, fiat_amount: money, price: pricePerCoinBeforeFee };
}
