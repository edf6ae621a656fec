import {
  coinAmountParts,
  fiatAmountParts,
  joinAmount,
  type NumberTextOptions,
  type TextUnit,
  uniAmountParts,
} from './amountText';
import type { Amount } from './decimals';

export interface AmountOptions extends NumberTextOptions {
  unitFormat?: TextUnit;
}

/** An amount as it is read. Where number and unit look different, `RichAmount` of the user interface draws them. */
const formatter =
  (partsOf: typeof coinAmountParts) =>
  (amount: Amount | null | undefined, currency: string, options: AmountOptions = {}): string =>
    joinAmount(partsOf(amount, currency, options), options.unitFormat);

export const formatCoinAmount = formatter(coinAmountParts);
export const formatFiatAmount = formatter(fiatAmountParts);
/** For an amount that may be in a fiat currency or in a coin. */
export const formatUniAmount = formatter(uniAmountParts);
