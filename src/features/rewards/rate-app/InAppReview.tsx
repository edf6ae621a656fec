import { useEffect } from 'react';
import { askForReview } from '@/platform/review';
import { useShowInAppReview } from './useShowRateApp';

/** Lets the phone ask for a review, in its own way. */
export function InAppReview() {
  const mayAsk = useShowInAppReview();
  useEffect(() => {
    if (mayAsk) void askForReview();
  }, [mayAsk]);
  return null;
}
