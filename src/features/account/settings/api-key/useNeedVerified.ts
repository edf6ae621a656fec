import { useSelector } from 'react-redux';
import { selectUserBasicDocStatus, selectUserDocStatus } from '@/core/session';
import { isInReview } from '@/features/verification/isInReview';

const isEnough = (status?: string) => status === 'verified' || status === 'temporarily_verified';

/** Keys are for people whom we know: one of the two checks is enough. */
export function useNeedVerified() {
  const docStatus = useSelector(selectUserDocStatus);
  const basicDocStatus = useSelector(selectUserBasicDocStatus);
  return !isEnough(docStatus) && !isEnough(basicDocStatus);
}

/** Whoever has sent documents for one of them has nothing left to do. */
export function useIsInReview() {
  const docStatus = useSelector(selectUserDocStatus);
  const basicDocStatus = useSelector(selectUserBasicDocStatus);
  return isInReview(docStatus) || isInReview(basicDocStatus);
}
