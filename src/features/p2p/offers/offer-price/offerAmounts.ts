import { add, multiply, subtract } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import type { Amount } from '@/core/market/records';
import type { OfferRecord } from '../records';

interface RequestedTrade {
  /** The coins that the taker asks for. */
  requestedCoinAmount: Amount;
  offer: Pick<OfferRecord, 'tds_deduction_ratio'>;
}

/** How many coins leave the seller and reach the buyer. The fee is always the owner's. */
abstract class OfferAmountCalculator {
  protected readonly requestedCoinAmount: Amount;
  protected readonly taxRatio: Amount;

  constructor({ requestedCoinAmount, offer }: RequestedTrade) {
    this.requestedCoinAmount = requestedCoinAmount;
    this.taxRatio = offer.tds_deduction_ratio || 0;
  }

  /** Of coins; the fee within prices is another setting. */
  protected get fee() {
    return getServerEnvFromStore('original_trading_fee', 0);
  }

  abstract get buyerReceivingCoinAmount(): Amount;
  abstract get sellerSendingCoinAmount(): Amount;
}

/** The owner sells: they send the fee on top of what the buyer gets. */
export class SellOfferAmountCalculator extends OfferAmountCalculator {
  get buyerReceivingCoinAmount() {
    return this.requestedCoinAmount;
  }
  get sellerSendingCoinAmount() {
    return multiply(this.requestedCoinAmount, add(1, this.fee));
  }
}

/** The owner buys: the fee, and then the tax, are taken off what they get. */
export class BuyOfferAmountCalculator extends OfferAmountCalculator {
  get buyerReceivingCoinAmountWithoutTax() {
    return multiply(this.requestedCoinAmount, subtract(1, this.fee));
  }
  get buyerReceivingCoinAmount() {
    return multiply(this.buyerReceivingCoinAmountWithoutTax, subtract(1, this.taxRatio));
  }
  get sellerSendingCoinAmount() {
    return this.requestedCoinAmount;
  }
}
