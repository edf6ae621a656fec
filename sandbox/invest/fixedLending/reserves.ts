import Big from 'big.js';
import type { FixedLendingReserve } from '@/features/invest/fixed-lending/records';
import { coinCurrencyConfig } from '../../environment/coins';

const rates = { 7: 0.06, 15: 0.065, 30: 0.07, 90: 0.08, 180: 0.09 };

const reserve = (currency: string, facts: Partial<FixedLendingReserve>): FixedLendingReserve => ({
  currency,
  name: coinCurrencyConfig.coin_names[currency] ?? currency.toUpperCase(),
  can_be_borrowed: false,
  can_be_collateral: false,
  ltv: 0.6,
  liquidation_threshold: 0.85,
  interest_rates: rates,
  min_amount: '0',
  max_amount: '0',
  ...facts,
});

/** Dollars and dong are lent, on coins whose price moves. */
export const reserves = [
  reserve('usdt', { can_be_borrowed: true, min_amount: '20', max_amount: '50000' }),
  reserve('vnd', { name: 'Việt Nam đồng', can_be_borrowed: true, min_amount: '500000', max_amount: '1000000000' }),
  reserve('btc', { can_be_collateral: true }),
  reserve('eth', { can_be_collateral: true }),
  reserve('bnb', { can_be_collateral: true, ltv: 0.5 }),
];

/** Prices move between the press and the answer: so much of the collateral may be missing. */
export const TOLERANCE = new Big('0.01');
