import { add, divide, formatFixedNumber, parseFloatAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import type { OfferType } from '../records';

interface MarketRates {
  /** What the market pays for one coin, and what it asks. */
  bid?: Amount;
  ask?: Amount;
}

/**
 * How an offer's price relates to what the market asks or pays: above 1 it is the worse one for whoever takes the offer.
 * Nothing while either is unknown.
 */
export function ratioToMarket(offerType: OfferType, price: Amount, { bid, ask }: MarketRates) {
  const ratio = offerType === 'buy' ? divide(bid || Number.NaN, price) : divide(price, ask || Number.NaN);
  return Number.isNaN(ratio) ? undefined : ratio;
}

/** Whether it is worse by more than so many per cent. Less than half a per cent doesn't count. */
export const isFarFromMarket = (ratio: number | undefined, acceptablePercent: Amount | undefined) =>
  ratio !== undefined &&
  acceptablePercent !== undefined &&
  parseFloatAmount(formatFixedNumber(ratio, undefined, 2)) > add(1, divide(acceptablePercent, 100));
