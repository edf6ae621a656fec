import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import type { RootState } from '@/core/store';
import { offerPreparatorSlice } from '../offers/prepared-offer';

/** How many offers were published while the page was open, beneath others: none of them is to be written again. */
export function usePublishedCount() {
  const isWaiting = useSelector((state: RootState) => Boolean(offerPreparatorSlice.select(state).pendingOffer));
  const [count, setCount] = useState(0);
  useUpdate(() => {
    if (!isWaiting) setCount(before => before + 1);
  }, [isWaiting]);
  return count;
}
