import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchCurrentUserContinuousFailedCount, increaseFailCount } from '../actions';
import { verifyWithEKyc } from '../slice';

/** After so many in a row, one more try is no help. */
const TOO_MANY = 3;

/** How often in a row the provider's check has failed: the server counts, also over several devices. */
export function useFailures() {
  const dispatch = useDispatch();
  const { userContinuousFailedCount } = useSelector(verifyWithEKyc.select);
  useEffect(() => void dispatch(fetchCurrentUserContinuousFailedCount()), [dispatch]);
  return {
    areTooMany: userContinuousFailedCount >= TOO_MANY,
    countFailure: () => void dispatch(increaseFailCount()),
  };
}
