/*
 * Prices coin in a currency, holds each price for a minute, and turns a held price into a payment
 * that is decided once. The order is quote, begin, find, decide: begin needs the id of a stored
 * quote, and decide needs a payment from begin. Quotes and payments stay in two maps for as long
 * as the service lives. A paid decision credits the ledger after a delay, while a refused one just
 * sends a mail.
 */
import type Big from 'big.js';
import type { SimplexPaymentRequest, SimplexQuote, SimplexQuoteRequest } from '@/features/buy/card/records';
import { missing, refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { coinCurrencyConfig, coinSettings } from '../../environment/coins';
import { currencyPrecisions, moneySettings } from '../../environment/money';
import { amountOf, cut, Exact } from '../../swap/coins';
import { LIMITS } from './settings';

interface Quote extends SimplexQuote {
  coin: string;
  fiat: string;
  /** Ms since the epoch. */
  until: number;
}

export interface Payment {
  id: string;
  owner: SandboxUser;
  quote: Quote;
  returnUrl: string;
  /** How its user decided at the partner's; it can be paid once. */
  outcome?: 'paid' | 'refused';
}

const HOLDS = 60_000;
const DELIVERY = 5000;

/**
 * Units of a currency for one dollar. A currency without a rate counts as 1, like the dollar
 * itself.
 */
const perDollar = (fiat: string) => new Exact(moneySettings.currency_rates?.[fiat] ?? 1);

/** Coin that is bought with cards: what it costs, and who has paid. */
export const cardPayments = service(({ clock, ledger, operator }) => {
  const quotes = new Map<string, Quote>();
  const payments = new Map<string, Payment>();

  const checkLimits = (fiatAmount: Big, fiat: string) => {
    // At 25,000 to the dollar, 2,500,000 is 100 dollars, which is within the limits. Exactly the
    // least or the most passes too.
    const dollars = fiatAmount.div(perDollar(fiat));
    if (dollars.lt(LIMITS.min)) refuse(`Pay at least ${LIMITS.min} USD.`, `Hãy trả ít nhất ${LIMITS.min} USD.`);
    if (dollars.gt(LIMITS.max)) refuse(`Pay up to ${LIMITS.max} USD.`, `Hãy trả tối đa ${LIMITS.max} USD.`);
  };

  return {
    quote(asked: SimplexQuoteRequest): SimplexQuote {
      const coin = String(asked.coin_currency).toLowerCase();
      const fiat = String(asked.fiat_currency).toUpperCase();
      const price = coinSettings.simplex_prices?.[coin];
      if (!price || !coinCurrencyConfig.simplex_coins?.includes(coin))
        return refuse("This coin can't be bought with a card.", 'Không thể mua coin này bằng thẻ.');
      // What one coin costs in the asked currency: at 2 dollars a coin and 25,000 to the dollar,
      // the rate is 50,000.
      const rate = new Exact(price).times(perDollar(fiat)); // prices are in dollars
      const decimals = currencyPrecisions[fiat] ?? 2;
      // The side that was asked for stays as it is and the other is worked out. At a rate of
      // 50,000, paying 1,000,000 brings 20 coins. When the coin amount is given, the price is
      // rounded up, so that 10.001 becomes 10.01 with two decimals and the payment doesn't fall
      // short.
      const [coinAmount, fiatAmount] =
        asked.coin_amount === undefined
          ? [cut(amountOf(asked.fiat_amount).div(rate), coin), amountOf(asked.fiat_amount)]
          : [amountOf(asked.coin_amount, coin), amountOf(asked.coin_amount).times(rate).round(decimals, Exact.roundUp)];
      const quote: Quote = {
        quote_id: `Q${quotes.size + 1}`,
        coin_amount: coinAmount.toFixed(),
        fiat_amount: fiatAmount.toFixed(),
        ...{ coin, fiat, until: clock.now() + HOLDS },
      };
      quotes.set(quote.quote_id, quote);
      const { quote_id, coin_amount, fiat_amount } = quote;
      // The coin, currency and deadline stay behind in the map, where begin reads them.
      return { quote_id, coin_amount, fiat_amount };
    },
    begin(owner: SandboxUser, { quote_id }: SimplexPaymentRequest, returnUrl: string): Payment {
      const quote = quotes.get(quote_id);
      // A quote still holds at the very millisecond of its deadline.
      if (!quote || quote.until < clock.now())
        return refuse(
          'This price has expired. Go back to see the new one.',
          'Giá này đã hết hạn. Hãy quay lại để xem giá mới.',
          'quote_expired',
        );
      // Limits are checked here and not in quote, so a price can be shown for an amount that can't
      // be paid.
      checkLimits(new Exact(quote.fiat_amount), quote.fiat);
      const payment = { id: `PAY${payments.size + 1}`, owner, quote, returnUrl };
      payments.set(payment.id, payment);
      return payment;
    },
    find(id: string) {
      const payment = payments.get(id);
      if (!payment) missing('There is no such payment.', 'Không có khoản thanh toán này.');
      return payment;
    },
    decide(payment: Payment, outcome: NonNullable<Payment['outcome']>) {
      // The first decision stands. A second press, also of the other button, does nothing, so
      // there is no second mail or deposit.
      if (payment.outcome) return;
      payment.outcome = outcome;
      const { owner, id, quote } = payment;
      const isPaid = outcome === 'paid';
      operator.send({
        kind: 'mail',
        to: owner.record.email,
        subject: isPaid ? 'Simplex: your payment' : 'Simplex: your payment was refused',
        text: `${quote.fiat_amount} ${quote.fiat} for ${quote.coin_amount} ${quote.coin.toUpperCase()}, payment ${id}`,
      });
      if (!isPaid) return;
      clock.after(DELIVERY, () =>
        ledger.deposit(owner.id, quote.coin, quote.coin_amount, { type: 'deposit', ref: id }),
      );
    },
  };
});
