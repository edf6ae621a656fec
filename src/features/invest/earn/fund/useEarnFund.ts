import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUserId } from '@/core/accounts';
import { loadEarnFundDetails } from './actions';
import { earnFundDetails } from './slice';

/** The fund that the page's address names. */
export function useEarnFund(id: string) {
  const dispatch = useDispatch();
  const reader = useCurrentUserId();
  const { fund, error } = useSelector(earnFundDetails.select);
  const load = () => void dispatch(loadEarnFundDetails({ id }));
  useEffect(load, [id, reader]);
  // The store may still hold the one that was open before.
  return { fund: String(fund?.id) === String(id) ? fund : null, error, load };
}
