import type { MerchantCharge } from './records';

/** A cup of tea that waits for its payment. */
export const charge = (facts: Partial<MerchantCharge> = {}): MerchantCharge => ({
  id: 7,
  ref: 'TEA7',
  category: 'charge',
  status: 'pending',
  payment_method: null,
  coin_currency: 'usdt',
  coin_amount: '25',
  payment_coin_currency: null,
  equivalent_coin_amounts: { usdt: '25', btc: '0.0005' },
  received_coin_amount: '0',
  coin_sent: null,
  deadline_remaining_seconds: 900,
  price_type: 'coin',
  created_at_timestamp: 1_772_323_200,
  merchant_name: 'Tea house',
  merchant_verified: true,
  payer_username: 'linh',
  ...facts,
});
