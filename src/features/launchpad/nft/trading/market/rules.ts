import { type Amount, parseFloatAmount } from '@/core/amounts';
import { noAmount } from '@/core/amounts/noAmount';
import { beforeValue, translate } from '@/i18n';

type Typed = Amount | undefined;

/** What is wrong with a number of NFTs. Where there is a most, it is a plain amount; `shownMost` is how it is read. */
export function quantityFault(quantity: Typed, most?: Amount, shownMost = String(most)) {
  const amount = parseFloatAmount(quantity);
  if (most !== undefined && amount > Number(most))
    return `${beforeValue(translate('amount_exceeds_limit'))}${shownMost}`;
  if (!amount) return noAmount(quantity);
  if (!Number.isInteger(amount)) return translate('artuvo_whole_nfts');
  return amount < 0 ? translate('amount_greater_than_minimum_amount', { minimum: 0 }) : undefined;
}

/** In USDT. */
const LEAST_PRICE = 1;

export function priceFault(price: Typed) {
  const amount = parseFloatAmount(price);
  if (!amount) return noAmount(price);
  return amount < LEAST_PRICE ? translate('amount_greater_equal_minimum_amount', { minimum: LEAST_PRICE }) : undefined;
}
