import type { BuyCoinPartner } from '@/features/merchant/payment/records';
import type { Market } from '../../market';
import type { Charge } from './charge';

const PARTNERS = { 'Coin Kiosk': 1.02, 'Swift Coins': 1.035 };

/** Companies outside that sell the coin of a charge for the payer's money, each with its own price. */
export function partnerOffers(market: Market, { payer, facts }: Charge): BuyCoinPartner[] {
  const currency = { ng: 'NGN', za: 'ZAR', in: 'INR' }[payer?.record.country_code ?? ''] ?? 'VND';
  const worth = market.usd(facts.coin_currency).times(facts.coin_amount).div(market.fiatUsd(currency));
  return Object.entries(PARTNERS).map(([name, price]) => ({
    name,
    logo_url: null,
    coin_amount: facts.coin_amount,
    fiat_amount: worth.times(price).toFixed(0),
    fiat_currency: currency.toLowerCase(),
  }));
}
