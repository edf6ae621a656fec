import { useEffect, useState } from 'react';
import type { PendingInvestment } from '../../records';
import { pendingInvestmentStore } from '../proceed/pendingInvestmentStore';

/** What the user confirmed for this coin and has not got yet: null when there is nothing, absent until that is known. */
export function useKeptInvestment(coin: string) {
  const [kept, setKept] = useState<PendingInvestment | null>();
  useEffect(() => {
    void pendingInvestmentStore
      .getInvestment()
      .then(found => setKept(found?.investment.baseCoin === coin ? found.investment : null));
  }, [coin]);
  return kept;
}
