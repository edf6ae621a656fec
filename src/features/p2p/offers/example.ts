import type { OfferRecord } from './records';

/** An offer to try things with: somebody in Vietnam sells bitcoin. Say only what matters. */
export const offer = (facts: Partial<OfferRecord> = {}): OfferRecord => ({
  id: 1,
  canonical_name: 'buy-btc-with-vietcombank',
  offer_type: 'sell',
  coin_currency: 'btc',
  currency: 'VND',
  country_code: 'vn',
  country_name: 'Vietnam',
  username: 'minhanh',
  user_id: 21,
  user_level: 2,
  online_or_auto: true,
  price: '25400',
  price_per_coin: '1642176000',
  price_per_coin_before_fee: '1625600000',
  reference_exchange: 'binance_BTCUSD',
  min_amount: '0.0001',
  max_amount: '0.05',
  total_amount: '0.2',
  payment_method: 'local_bank',
  payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: 'Vietcombank' }] }],
  bank_name: 'Vietcombank',
  payment_time: 15,
  trade_completion_time: 420,
  ...facts,
});
