/*
 * Checks a price by its kind: a fixed one must be above zero, another needs either a price above
 * zero or a margin within the limits of the server's settings. At most one error comes back, under
 * the field that caused it.
 */
import { invalidAmount, multiply, parseFloatAmount } from '@/core/amounts';
import { noAmount } from '@/core/amounts/noAmount';
import { getServerEnvFromStore } from '@/core/env';
import type { Amount } from '@/core/market/records';
import { inPercent, translate } from '@/i18n';
import type { OfferFormValues } from '../records';
import type { OfferErrors } from './errors';

const isPrice = (typed?: Amount | null) => parseFloatAmount(typed) > 0;

/** Only the price that counts is looked at: the other kind may be left over from before. */
export function validatePrices(values: OfferFormValues): OfferErrors {
  const { coin_price_type, fixed_coin_price, price, margin } = values;
  if (coin_price_type === 'fixed')
    return isPrice(fixed_coin_price) ? {} : { fixed_coin_price: noAmount(fixed_coin_price) };
  // A price above zero settles it, and the margin is not looked at.
  if (isPrice(price)) return {};
  if (invalidAmount(margin)) return { price: noAmount(price) };

  const { min, max } = getServerEnvFromStore('price_limit_rate')?.dynamic ?? {};
  const ratio = parseFloatAmount(margin);
  // Both bounds belong to the range, and a bound that is absent or 0 is not applied. With bounds
  // of 0.8 and 1.2, a margin of 1.2 passes and 1.21 fails.
  const isWithin = ratio > 0 && !(min && ratio < min) && !(max && ratio > max);
  return isWithin ? {} : { margin: translate('offer_validate_margin_limit', { min: percent(min), max: percent(max) }) };
}

/**
 * A ratio of 1.2 becomes 120 here, and a bound that is not set becomes 0.
 */
const percent = (ratio = 0) => inPercent(multiply(ratio, 100));
