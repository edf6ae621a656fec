import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { fetchAmmPoolStates } from '@/core/market/actions';
import { fetchPublicReviews } from '@/features/company/public-reviews/actions';

/** Asks for what the page of a market shows beside its own words. */
export function useMarketLanding() {
  const dispatch = useDispatch();
  useEffect(() => {
    sendEventLog('view_homepage');
    dispatch(fetchPublicReviews());
    dispatch(fetchAmmPoolStates());
  }, [dispatch]);
}
