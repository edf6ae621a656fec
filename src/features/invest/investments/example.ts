import type { InvestmentRecord } from './records';

/** 1 ETH, bought at 2,000 USDT with half of it lent. */
export const investment = (facts: Partial<InvestmentRecord> = {}): InvestmentRecord => ({
  id: 7,
  ref: 'INV7',
  status: 'started',
  base_coin: 'eth',
  counter_coin: 'usdt',
  margin_leverage: 2,
  open_counter_amount: '2000',
  base_amount: '1',
  zorv_close_counter_amount: '1000',
  current_profit: '0',
  deposit_address: '',
  deposit_address_type: '',
  deposit_seconds_to_deadline: 0,
  trade_with_role: null,
  liquidity_risk_level: 'low',
  auto_close_upper_pnl_percentage: null,
  auto_close_lower_pnl_percentage: null,
  status_explanation: null,
  started_at_timestamp: 1,
  stopped_at_timestamp: 0,
  ...facts,
});
