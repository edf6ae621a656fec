import { useState } from 'react';
import { useSelector } from 'react-redux';
import { type Amount, multiply, withPrecision } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { EventPool, useExternalStore } from '@/core/market';
import { ammPoolStatesSlice } from '@/core/market/slices';
import { useIsMarketStale } from '@/core/market/staleness';
import { selectTestingFeatures } from '@/core/session';
import { useLiveQuotes } from '@/features/swap/live-market';
import { digitsOf } from '../../coin-input';
import { calculateDestinationAmount } from './calculations';
import type { Limits } from './useLimits';

/** The price may move until the sale. What is too much is not sold. */
const SPARE = 1.005;

/** What a part of the collateral repays of a loan, at the prices of this moment. */
export function useCollateralSale(currency: string, { position, borrowedAmount, digits }: Limits) {
  useLiveQuotes();
  const hasPools = useExternalStore(EventPool.swapRoutes, ({ routes }) => routes !== undefined);
  const hasBooks = useExternalStore(EventPool.orderBooks, ({ hasAll }) => hasAll);
  const { error } = useSelector(ammPoolStatesSlice.select);
  const isStale = useIsMarketStale();
  const hasMarket = hasPools && hasBooks && !isStale;
  const testingFeatures = useSelector(selectTestingFeatures);
  const deposits = position.deposits ?? [];
  const [chosen, setCollateral] = useState('');
  const [amount, setAmount] = useState('');
  const deposit = deposits.find(one => one.currency === chosen) ?? deposits[0];
  const collateral = deposit?.currency ?? '';
  const held = deposit?.total_liquidity_amount_ceil ?? 0;

  const brings = (sourceAmount: Amount): Amount => {
    if (collateral === currency) return sourceAmount;
    const sale = { sourceCoin: collateral, destinationCoin: currency, sourceAmount, testingFeatures };
    return calculateDestinationAmount(sale).destinationAmountAmm ?? 0;
  };
  const brought = exactly(amount)?.gt(0) ? Number(brings(amount)) : 0;
  const repaid = withPrecision(Math.min(brought, borrowedAmount), digits);
  return {
    collateral,
    coins: deposits.map(one => one.currency),
    setCollateral(coin: string) {
      setCollateral(coin);
      setAmount('');
    },
    held,
    amount,
    setAmount,
    isTooMuch: !!exactly(amount)?.gt(held),
    repaid,
    /** On a slow line the market comes late, or is old. Until it is there nobody knows whether it takes the amount. */
    isAsking: brought === 0 && !!exactly(amount)?.gt(0) && !hasMarket && !error,
    /** All of it, or as much as the whole loan takes. */
    fill(share: number) {
      const all = Number(brings(held));
      const part = all > borrowedAmount ? Math.min(1, (borrowedAmount / all) * SPARE) : 1;
      setAmount(exactly(withPrecision(multiply(held, part, share), digitsOf(collateral)))?.toFixed() ?? '');
    },
  };
}
