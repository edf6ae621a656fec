import { useState } from 'react';
import { type Amount, exactly } from '@/core/amounts/decimals';
import { useAmountBeforeLogin } from '@/navigation/location/useAmountBeforeLogin';
import type { ListedPool } from '../records';
import { useAmmPositionCreate } from './AmmPositionCreateContext';
import { DEFAULT_SLIPPAGE, LIQUIDITY_TYPES } from './constants';
import { useAmmPositionWithOneAssetPublished } from './oneAsset';
import { digitsOf, type Plan, planWithBoth, planWithOne } from './plan';
import { neededSides, otherAmount, type Side } from './rangeAmounts';
import { useRange } from './useRange';

const BOTH: Side[] = ['token0', 'token1'];

/** What somebody puts into a pool. They type one amount, and the other follows from the prices of now. */
export function usePositionForm(pool: ListedPool) {
  const prices = useRange(pool);
  const { liquidityType } = useAmmPositionCreate();
  const takesOneCoin = useAmmPositionWithOneAssetPublished();
  const [typed, setTyped] = useState<{ side: Side; text: string }>({ side: 'token0', text: useAmountBeforeLogin() });
  const [slippagePercentage, setSlippagePercentage] = useState(DEFAULT_SLIPPAGE);

  const price = pool.price ?? 0;
  // Without a price nobody knows how much of each coin goes in.
  const range = Number(price) > 0 ? prices.range : undefined;
  const needed = range ? neededSides(range, price) : BOTH;
  // A pool that takes only one of the coins has no use for a swap.
  const paid =
    takesOneCoin && needed.length === 2 && liquidityType !== LIQUIDITY_TYPES.BOTH ? (liquidityType as Side) : undefined;

  const amountOf = (side: Side) => {
    if (!needed.includes(side)) return '';
    if (typed.side === side) return typed.text;
    return range && !paid ? otherAmount(typed.side, typed.text, range, price, digitsOf(pool[side])) : '';
  };
  const amounts = { token0: amountOf('token0'), token1: amountOf('token1') };
  const asked = paid ? [paid] : needed;

  /** As much as goes in: all of the coin, or as much of it as all of the other one suffices for. */
  const fill = (side: Side, balances: Partial<Record<Side, Amount>>) => {
    const other = side === 'token0' ? 'token1' : 'token0';
    const all = (of: Side) => exactly(balances[of])?.round(digitsOf(pool[of]), 0);
    const [whole, rest] = [all(side)?.toFixed() ?? '', all(other)];
    const beside = range && !paid ? exactly(otherAmount(side, whole, range, price, digitsOf(pool[other]))) : undefined;
    setTyped(rest?.gt(0) && beside?.gt(rest) ? { side: other, text: rest.toFixed() } : { side, text: whole });
  };

  return {
    prices,
    needed,
    takesOneCoin,
    /** The coins whose amount somebody gives. */
    shown: paid ? [paid] : BOTH,
    amounts,
    type: (side: Side, text: string) => setTyped({ side, text }),
    fill,
    empty: () => setTyped({ side: 'token0', text: '' }),
    slippagePercentage,
    setSlippagePercentage,
    isComplete: !!range && asked.every(side => exactly(amounts[side])?.gt(0)),
    /** Nothing while a part of it is missing, or while nobody swaps the single coin. */
    plan(): Plan | undefined {
      if (!range) return;
      const wanted = { pool, range, slippagePercentage };
      return paid ? planWithOne(wanted, paid, amounts[paid]) : planWithBoth(wanted, amounts);
    },
  };
}
export type PositionForm = ReturnType<typeof usePositionForm>;
