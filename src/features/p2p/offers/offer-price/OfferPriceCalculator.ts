import { multiply, subtract } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { type PricedOffer, priceBeforeFee, priceWithFee } from './offerPrice';

/**
 * The prices of one offer at one rate of its `reference_exchange`, all for one coin and in the offer's money. Make a new
 * one whenever a price is needed: rates move. A price that is not known is no number.
 */
export class OfferPriceCalculator {
  constructor(
    private readonly offer: PricedOffer,
    private readonly exchangeRate: Amount | null | undefined,
  ) {}

  /** For whoever takes the offer, fee included. */
  get pricePerCoin() {
    return priceWithFee(this.offer, this.exchangeRate);
  }

  /** For the owner. */
  get pricePerCoinBeforeFee() {
    return priceBeforeFee(this.offer, this.exchangeRate);
  }

  /** What is left for somebody who sells to a "buy" offer once the tax is withheld. */
  get pricePerCoinWithTax() {
    return multiply(this.pricePerCoin, subtract(1, this.taxRatio));
  }

  get taxPricePerCoin() {
    return multiply(this.pricePerCoin, this.taxRatio);
  }

  /** The coin that is priced; it decides with how many decimals. */
  get priceUnit() {
    return this.offer.coin_currency ?? '';
  }

  private get taxRatio() {
    return (this.offer.offer_type === 'buy' && this.offer.tds_deduction_ratio) || 0;
  }
}
