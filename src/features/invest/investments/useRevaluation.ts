import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { updateInvestments } from './actions';
import type { InvestmentRecord } from './records';
import { useAccumulatedPriceLadder } from './useAccumulatedPriceLadder';
import { valuateInvestment } from './valuation';

const EVERY = 1000;

/** Lets an investment's profit follow the price, second by second, while it holds coins that nobody is selling. */
export function useRevaluation(investment: InvestmentRecord | undefined, isBeingSold: boolean) {
  const dispatch = useDispatch();
  const isEnabled = useServerEnv('investment_valuator_enabled', false);
  const counterCoin = useServerEnv('invest_counter_coin', '');
  const pair = `${investment?.base_coin}${counterCoin}`;
  const hasLadder = useAccumulatedPriceLadder(pair) !== null;
  const isFollowed = isEnabled && hasLadder && !isBeingSold && /^start/.test(investment?.status ?? '');

  // The timer outlives many records: an old one must not bring back what has been closed since.
  const newest = useRef(investment);
  newest.current = investment;
  useEffect(() => {
    if (!isFollowed) return;
    const timer = setInterval(() => {
      if (!newest.current) return;
      const valued = { ...newest.current, ...valuateInvestment(pair, newest.current) };
      if (valued.current_profit !== newest.current.current_profit) dispatch(updateInvestments(valued));
    }, EVERY);
    return () => clearInterval(timer);
  }, [isFollowed, pair, dispatch]);
}
