import { useContext, useEffect, useRef, useState } from 'react';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { PendingInvestment } from '../../records';
import { pendingInvestmentStore } from '../proceed/pendingInvestmentStore';

/**
 * What the user confirmed for this coin and has not got yet: null when there is nothing, absent until that is known. On
 * phones the form stays below the next screens: who comes back after `confirmed` begins anew, or where it was refused.
 */
export function useKeptInvestment(coin: string) {
  const [kept, setKept] = useState<PendingInvestment | null>();
  const isInFront = useContext(FocusedContext);
  const isOver = useRef(true);
  useEffect(() => {
    if (!isInFront || !isOver.current) return;
    isOver.current = false;
    setKept(undefined);
    void pendingInvestmentStore
      .getInvestment()
      .then(found => setKept(found?.investment.baseCoin === coin ? found.investment : null));
  }, [coin, isInFront]);
  const confirmed = () => {
    isOver.current = true;
  };
  return { kept, confirmed };
}
