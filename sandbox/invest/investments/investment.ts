import type Big from 'big.js';
import type { InvestmentRecord, RiskLevel } from '@/features/invest/investments/records';
import type { SandboxUser } from '../../core/users';
import { cut, Exact } from '../../swap/coins';
import { LIQUIDATION_RATIO } from './settings';

/** What does not follow from the price, the time or a trade. */
type Facts = Omit<
  InvestmentRecord,
  'current_profit' | 'deposit_seconds_to_deadline' | 'liquidity_risk_level' | 'trade_with_role'
>;

export interface Investment {
  owner: SandboxUser;
  facts: Facts;
  /** Until then the money has to be there, in ms since the epoch. */
  deadline: number;
  /** What the coins were sold for, from the moment that it is certain. */
  proceeds?: Big;
}

export const ownPart = ({ facts }: Investment) => new Exact(facts.open_counter_amount).div(facts.margin_leverage);

/** What the coins bring when the profit is so many percent of the user's own part. */
const worthAt = (investment: Investment, percentage: number) =>
  cut(ownPart(investment).times(percentage).div(100).plus(investment.facts.open_counter_amount), 'usdt');

const liquidationWorth = ({ facts }: Investment) =>
  cut(new Exact(facts.zorv_close_counter_amount).times(LIQUIDATION_RATIO), 'usdt');

/** What the coins must bring to stay: below the first or above the second they are sold. */
export function limitsOf(investment: Investment) {
  const { auto_close_lower_pnl_percentage: lower, auto_close_upper_pnl_percentage: upper } = investment.facts;
  const stopLoss = lower === null ? new Exact(0) : worthAt(investment, lower);
  const liquidation = liquidationWorth(investment);
  return {
    lowest: stopLoss.gt(liquidation) ? stopLoss : liquidation,
    highest: upper === null ? undefined : worthAt(investment, upper),
  };
}

/** By how far the price may still fall. */
export function riskOf(investment: Investment, worth: Big): RiskLevel | null {
  if (investment.facts.margin_leverage === 1) return null;
  const fall = worth.minus(liquidationWorth(investment)).div(worth);
  if (fall.lt(0.05)) return 'high';
  return fall.lt(0.12) ? 'medium' : 'low';
}
