import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectLastUpdated } from '@/core/session';
import { loadHasVideoInputDevice } from './actions';
import { CHECKS, type CheckName, MOST_FAILURES } from './checks';
import { verifyWithLdkyc } from './slice';

/** How the check of the user's face or ID stands, and whether this device can film. */
export function useOutsideCheck(name: CheckName) {
  const dispatch = useDispatch();
  const { [name]: check, hasVideoInputDevice } = useSelector(verifyWithLdkyc.select);
  // It may go on and end on another device: news of the user can be news of it.
  const lastUpdated = useSelector(selectLastUpdated);
  useEffect(() => {
    dispatch(CHECKS[name].load());
    dispatch(CHECKS[name].loadCount());
  }, [name, lastUpdated, dispatch]);
  useEffect(() => void dispatch(loadHasVideoInputDevice()), [dispatch]);

  const { verification, isSubmitting, failedCount } = check;
  return {
    ...check,
    hasVideoInputDevice,
    isWaiting: isSubmitting || (verification && verification.status !== 'error'),
    isStuck: failedCount >= MOST_FAILURES,
  };
}
