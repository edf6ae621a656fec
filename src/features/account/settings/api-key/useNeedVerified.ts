import { useSelector } from 'react-redux';
import { selectUserBasicDocStatus, selectUserDocStatus } from '@/core/session';

const isEnough = (status?: string) => status === 'verified' || status === 'temporarily_verified';

/** Keys are for people whom we know: one of the two checks is enough. */
export function useNeedVerified() {
  const docStatus = useSelector(selectUserDocStatus);
  const basicDocStatus = useSelector(selectUserBasicDocStatus);
  return !isEnough(docStatus) && !isEnough(basicDocStatus);
}
