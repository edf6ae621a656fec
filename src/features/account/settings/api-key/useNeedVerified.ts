import { useSelector } from 'react-redux';
import { selectUserBasicDocStatus, selectUserDocStatus, useCurrentUser } from '@/core/session';
import { isInReview } from '@/features/verification/isInReview';
import { isRefusedForGood } from '@/features/verification/isRefusedForGood';

const isEnough = (status?: string) => status === 'verified' || status === 'temporarily_verified';

/** Keys are for people whom we know: one of the two checks is enough. */
export function useNeedVerified() {
  const docStatus = useSelector(selectUserDocStatus);
  const basicDocStatus = useSelector(selectUserBasicDocStatus);
  return !isEnough(docStatus) && !isEnough(basicDocStatus);
}

/** Whoever has sent documents for one of them has nothing left to do; who was refused for good, nothing that would help. */
export function useHasNothingToSend() {
  const docStatus = useSelector(selectUserDocStatus);
  const basicDocStatus = useSelector(selectUserBasicDocStatus);
  const isRefused = isRefusedForGood(useCurrentUser());
  return isRefused || isInReview(docStatus) || isInReview(basicDocStatus);
}
