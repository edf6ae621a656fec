import type Big from 'big.js';
import type { MerchantCheckoutRequest } from '@/features/merchant/entries/checkout/records';
import { refuse } from '../../core/refuse';
import { coinCurrencyConfig } from '../../environment/coins';
import { amountOf } from '../../swap/coins';

/** Links write names in another way than the app's own form. */
export interface SnakeCaseRequest {
  merchant_username?: string;
  coin_currency?: string;
  coin_amount?: string;
  description?: string;
}

/** Nobody pays a shop more than that at once: a longer number is a slip in its link. */
const MOST = { coin: 1_000_000, money: 100_000_000_000 };
const FIAT = ['vnd', 'ngn', 'zar', 'inr', 'usd'];

/** Whoever followed a shop's link has typed nothing that they could mend. */
export function checkLink({ merchantUsername, coinAmount, fiatAmount }: MerchantCheckoutRequest) {
  const amount = coinAmount || fiatAmount;
  if (merchantUsername && amount && !/^\d*\.?\d*$/.test(String(amount).trim()))
    refuse(
      "The amount in this link can't be read. Ask the shop for a new link.",
      'Không đọc được số tiền trong liên kết này. Hãy nhờ cửa hàng gửi liên kết mới.',
    );
}

/** What a checkout asks for: coin, or coin that is worth so much money. */
export function priceOf(wanted: MerchantCheckoutRequest & SnakeCaseRequest) {
  const { coinAmount = wanted.coin_amount, coinCurrency = wanted.coin_currency ?? 'usdt' } = wanted;
  const { fiatAmount, fiatCurrency = '' } = wanted;
  if (coinAmount) {
    const coin = String(coinCurrency).toLowerCase();
    if (!(coin in (coinCurrencyConfig.precision_digits ?? {})))
      refuse("This shop can't be paid in this coin.", 'Không thể thanh toán cho cửa hàng này bằng coin này.');
    return { coin_currency: coin, coin_amount: atMost(MOST.coin, amountOf(coinAmount, coin)) };
  }
  const currency = String(fiatCurrency).toLowerCase();
  if (!FIAT.includes(currency)) refuse('This link names no price.', 'Liên kết này không có giá.');
  return { fiat_currency: currency, fiat_amount: atMost(MOST.money, amountOf(fiatAmount)) };
}

function atMost(most: number, amount: Big) {
  if (amount.gt(most))
    refuse('This amount is too large for one payment.', 'Số tiền này quá lớn cho một lần thanh toán.');
  return amount.toFixed();
}
