/*
 * Supplies lending records for tests, each complete by itself. The functions spread the given
 * facts last, so a test names only what matters to it. The position is one shared object: a test
 * that needs another should copy it, since a change in place would reach the others that use it.
 */
import type { LendingPosition, LendingReserve, LendingTransaction } from './records';

/** For tests: a coin of the pool. */
export const reserve = (currency: string, facts: Partial<LendingReserve> = {}): LendingReserve => ({
  currency,
  name: currency === 'btc' ? 'Bitcoin' : currency === 'usdt' ? 'Tether' : currency,
  loan_to_value_ratio: '0.75',
  alert_margin_call_ratio: '0.8',
  liquidation_threshold: '0.85',
  supply_apy: '0.04',
  borrow_apy: '0.06',
  updated_at_timestamp: Math.floor(Date.now() / 1000),
  available_liquidity: '100000',
  total_borrowed: '50000',
  supply_limit: '1000000',
  ...facts,
});

/** 0.1 BTC lent, 2,000 USDT owed. At 50,000 USDT for one BTC, 40 % of the collateral's value is owed. */
export const position: LendingPosition = {
  deposits: [
    {
      currency: 'btc',
      original_deposited_amount: '0.1',
      supply_apy: '0.04',
      total_liquidity_amount: '0.1',
      total_liquidity_amount_ceil: '0.1',
    },
  ],
  borrows: [{ currency: 'usdt', total_borrowed_amount: '2000' }],
};

/**
 * A supply request of which nothing has been processed yet. A test of a later stage has to give
 * the status and the processed amount together, as neither follows from the other.
 */
export const lendingRequest = (facts: Partial<LendingTransaction> = {}): LendingTransaction => ({
  ref: 'LEND7',
  request_type: 'LendingSupplyRequest',
  status: 'pending',
  currency: 'usdt',
  amount: '50',
  processed_amount: '0',
  borrow_fee: '0',
  created_at: '2026-03-01T08:00:00Z',
  updated_at: '2026-03-01T08:00:00Z',
  timestamp: '2026-03-01T08:00:00Z',
  ...facts,
});
