/*
 * Builds a complete product for tests. The given facts are spread last, so product({ price: '7' })
 * differs from the default in its price alone.
 */
import type { MerchantProduct } from './records';

export const product = (facts: Partial<MerchantProduct> = {}): MerchantProduct => ({
  id: 4,
  ref: 'LEAVES',
  name: 'Jasmine tea',
  description: 'From the first harvest',
  price: '6.5',
  coin_currency: 'usdt',
  merchant_name: 'Tea house',
  created_at_timestamp: 1_772_323_200,
  ...facts,
});
