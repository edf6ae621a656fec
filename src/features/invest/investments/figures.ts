import { type Amount, divide, formatCoinAmount, multiply, subtract } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import type { InvestmentRecord } from './records';

/** The user's own money in it; the rest is lent. */
export const ownCapital = ({ open_counter_amount, margin_leverage }: InvestmentRecord) =>
  divide(open_counter_amount, margin_leverage);

/** What the wallet lacks before it can start. Below zero there is more than enough. */
export const missingAmount = (investment: InvestmentRecord, available: Amount) =>
  subtract(ownCapital(investment), available);

/** With every digit that counts: whoever sends what is missing sends exactly that. */
export const inFull = (amount: Amount, coin: string) =>
  formatCoinAmount(amount, coin, { unitFormat: 'unit', precision: 8, stripInsignificantZeros: true });

/** Of the user's own money. */
export const profitPercentage = (investment: InvestmentRecord) =>
  multiply(divide(investment.current_profit, ownCapital(investment)), 100);

const liquidationRatio = (leverage: number): Amount =>
  getServerEnvFromStore('margin_liquidation_ratio', {})[`${leverage}x`] ?? Number.NaN;

/** Whether the exchange says when it takes a loan back. It may have stopped lending while old loans still run. */
export const isLiquidationKnown = (leverage: number) => !Number.isNaN(liquidationRatio(leverage));

/** By how many percent the coin's price may fall before a lent investment is closed. */
export const liquidatedLossPercentage = (leverage: number) =>
  multiply(subtract(1, divide(liquidationRatio(leverage), leverage)), 100);

/** What all its coins are worth when that happens. */
export const liquidatedWorth = (leverage: number, loan: Amount) => multiply(liquidationRatio(leverage), loan);
