import Big from 'big.js';
import type { BuyCoinPartner } from '@/features/merchant/payment/records';
import type { Market } from '../../market';
import type { Charge } from './charge';

const PARTNERS = { 'Coin Kiosk': 1.02, 'Swift Coins': 1.035 };

/** Companies outside that sell the coin that a charge lacks for the payer's money, each with its own price. */
export function partnerOffers(market: Market, { payer, facts }: Charge): BuyCoinPartner[] {
  const currency = { ng: 'NGN', za: 'ZAR', in: 'INR' }[payer?.record.country_code ?? ''] ?? 'VND';
  // Who has bought a part already needs the rest.
  const bought = facts.payment_method === 'buy_coin' ? facts.received_coin_amount : 0;
  const missing = new Big(facts.coin_amount).minus(bought);
  if (missing.lte(0)) return [];
  const worth = market.usd(facts.coin_currency).times(missing).div(market.fiatUsd(currency));
  return Object.entries(PARTNERS).map(([name, price]) => ({
    name,
    logo_url: null,
    coin_amount: missing.toFixed(),
    fiat_amount: worth.times(price).toFixed(0),
    fiat_currency: currency.toLowerCase(),
  }));
}
