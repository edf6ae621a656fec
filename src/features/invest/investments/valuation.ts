import Big from 'big.js';
import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { calculateAskBaseAmount, calculateAskCounterAmount, calculateBidCounterAmount } from '@/features/swap/quote';
import type { InvestmentRecord } from './records';

interface Pair {
  baseCoin: string;
  counterCoin: string;
}

/** What so many coins cost now, exactly; null while no price is known. */
export const calculateInvestmentOpenCounterAmount = ({
  baseCoin,
  counterCoin,
  baseAmount,
}: Pair & { baseAmount: Amount }) => calculateAskCounterAmount(baseCoin + counterCoin, baseAmount).counterAmount;

/** How many coins so much money buys now, exactly; null while no price is known. */
export const calculateInvestmentBaseAmount = ({
  baseCoin,
  counterCoin,
  counterAmount,
}: Pair & { counterAmount: Amount }) => calculateAskBaseAmount(baseCoin + counterCoin, counterAmount).baseAmount;

/** What changes with the price. It is what closing pays at this moment, to the last digit. */
export function valuateInvestment(pair: string, investment: InvestmentRecord): Partial<InvestmentRecord> {
  const { base_amount, counter_coin, open_counter_amount } = investment;
  const worth = exactly(calculateBidCounterAmount(pair, base_amount).counterAmount);
  if (!worth) return {};
  const paid = worth.round(COIN_CURRENCY_CONFIG.precision_digits?.[counter_coin] ?? 8, Big.roundDown);
  return { current_profit: paid.minus(open_counter_amount).toFixed() };
}
