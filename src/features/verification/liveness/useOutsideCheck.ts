import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectLastUpdated } from '@/core/session';
import { CHECKS, type CheckName, MOST_FAILURES } from './checks';
import { verifyWithLdkyc } from './slice';
import { useHasCamera } from './useHasCamera';

/** How the check of the user's face or ID stands, and whether this device can film. */
export function useOutsideCheck(name: CheckName) {
  const dispatch = useDispatch();
  const check = useSelector(verifyWithLdkyc.select)[name];
  const hasCamera = useHasCamera();
  // It may go on and end on another device: news of the user can be news of it.
  const lastUpdated = useSelector(selectLastUpdated);
  useEffect(() => {
    dispatch(CHECKS[name].load());
    dispatch(CHECKS[name].loadCount());
  }, [name, lastUpdated, dispatch]);

  const { verification, isSubmitting, failedCount } = check;
  return {
    ...check,
    hasCamera,
    isWaiting: isSubmitting || (verification && verification.status !== 'error'),
    isStuck: failedCount >= MOST_FAILURES,
  };
}
