import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { fetchPublicReviews } from '@/company/public-reviews/actions';
import { fetchAmmPoolStates } from '@/core/market/actions';

/** Asks for what the page of a market shows beside its own words. */
export function useMarketLanding() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(fetchPublicReviews());
    dispatch(fetchAmmPoolStates());
  }, [dispatch]);
}
