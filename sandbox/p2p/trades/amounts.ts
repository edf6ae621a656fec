import Big from 'big.js';
import type { OpenTradeRequest } from '@/features/p2p/opening/records';
import { refuse } from '../../core/refuse';
import { coinCurrencyConfig } from '../../environment/coins';
import { currencyPrecisions } from '../../environment/money';
import { feeOf, type PublishedOffer } from '../offers/offerBook';

/**
 * What the typed amount may be off by rounding, and what the market may have moved since it was shown. It is little: whoever
 * asks by hand would always name the best price within it.
 */
const ROUNDING = 0.001;
const PRICE_MOVE = 0.005;

function typed(amount: Big.BigSource) {
  try {
    return new Big(amount);
  } catch {
    refuse('Enter a valid amount.', 'Vui lòng nhập số tiền hợp lệ.');
  }
}

/** Who sends and gets how much. The fee is the owner's, on whichever side that is. */
export function amountsOf({ record }: PublishedOffer, price: Big, request: OpenTradeRequest) {
  const { coin_currency: coin, currency, offer_type, min_amount, max_amount, total_amount } = record;
  const coinDigits = coinCurrencyConfig.precision_digits?.[coin] ?? 8;
  const digits = currencyPrecisions[currency.toUpperCase()] ?? 2;
  const fee = feeOf(coin);
  const taxRatio = new Big(offer_type === 'buy' ? record.tds_deduction_ratio || 0 : 0);

  const amount = typed(request.coin_amount || 0).round(coinDigits);
  const most = new Big(max_amount).lt(total_amount) ? max_amount : total_amount;
  if (
    amount.lte(0) ||
    amount.lt(new Big(min_amount).times(1 - ROUNDING)) ||
    amount.gt(new Big(most).times(1 + ROUNDING))
  )
    refuse(
      `This offer accepts from ${min_amount} to ${most} ${coin.toUpperCase()}.`,
      `Quảng cáo này nhận từ ${min_amount} đến ${most} ${coin.toUpperCase()}.`,
      'amount_out_of_range',
    );

  const whole = amount.times(price);
  const worth = whole.times(new Big(1).minus(taxRatio)).round(digits);
  const shown = typed(request.fiat_amount || worth).round(digits);
  // Amounts are rounded to whole units of the coin and of the money, which counts where they are small.
  const halfUnits = price.times(`5e-${coinDigits + 1}`).plus(`1e-${digits}`);
  const mayBeOff = worth.times(record.fixed_coin_price ? ROUNDING : PRICE_MOVE).plus(halfUnits);
  if (shown.minus(worth).abs().gt(mayBeOff))
    refuse(
      'The price has changed. Check the new amount and try again.',
      'Giá đã thay đổi. Hãy kiểm tra số tiền mới rồi thử lại.',
      'price_changed',
    );

  const sending = offer_type === 'sell' ? amount.times(1 + fee).round(coinDigits, Big.roundUp) : amount;
  const beforeTax = offer_type === 'sell' ? amount : amount.times(1 - fee).round(coinDigits, Big.roundDown);
  const tax = beforeTax.times(taxRatio).round(coinDigits, Big.roundUp);
  return {
    coin_amount: amount.toFixed(),
    fiat_amount: shown.toFixed(),
    seller_sending_coin_amount: sending.toFixed(),
    buyer_receiving_coin_amount: beforeTax.minus(tax).toFixed(),
    tds_deduction_coin_amount: tax.toFixed(),
    tds_deduction_fiat_amount: whole.times(taxRatio).round(digits).toFixed(),
  };
}
