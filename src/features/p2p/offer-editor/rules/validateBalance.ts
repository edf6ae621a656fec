import {
  divide,
  fiatTokenToCurrency,
  formatUniAmount,
  invalidAmount,
  multiply,
  parseFloatAmount,
  subtract,
  toUpperCase,
} from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import type { Amount } from '@/core/market/records';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import { translate } from '@/i18n';
import type { OfferFormValues } from '../records';
import type { OfferErrors } from './errors';

interface Means {
  /** What the owner can spend of the coin, and of the offer's money; absent while it is not known. */
  coinBalance?: Amount;
  fiatBalance?: Amount;
  /** What the owner pays for one coin. */
  price: Amount;
}

/** Nobody is told to deposit what can't be deposited now. */
const tooMuch = (code: string, orDeposit: string) =>
  isOpenForDeposit(fiatTokenToCurrency(code)) ? orDeposit : translate('dont_have_enough_balance', { coin: code });

/** Nobody offers more than they have: coins that they sell, or money of their wallet that they buy with. */
export function validateBalance(values: OfferFormValues, { coinBalance, fiatBalance, price }: Means): OfferErrors {
  const { offer_type, payment_method, coin_currency = '', currency } = values;
  const total = parseFloatAmount(values.total_amount);
  const coin = toUpperCase(coin_currency);
  if (offer_type === 'sell') {
    if (invalidAmount(coinBalance) || total <= parseFloatAmount(coinBalance)) return {};
    return { total_amount: tooMuch(coin, translate('offer_validate_maximum_quantity_when_buying_coin', { coin })) };
  }
  if (payment_method !== 'fiat_wallet' || invalidAmount(fiatBalance)) return {};
  // Prices move until somebody takes the offer.
  const reserve = getServerEnvFromStore('fiat_wallet_offer_reserve_ratio', 0);
  const affordable = multiply(divide(parseFloatAmount(fiatBalance), price), subtract(1, reserve));
  const maxQuantity = formatUniAmount(affordable, coin_currency, { roundUp: true, stripInsignificantZeros: true });
  if (!(total > parseFloatAmount(maxQuantity))) return {};
  const fiat = toUpperCase(currency);
  return {
    total_amount: tooMuch(
      fiat,
      translate('offer_validate_maximum_quantity_when_selling_coin', { coin, fiat, maxQuantity }),
    ),
  };
}
