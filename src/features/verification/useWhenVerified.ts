import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectUserDocStatus } from '@/core/session';
import { isKycEligibleStatus } from './isKycEligibleStatus';

/** Tells whoever placed the check that they can go on. */
export function useWhenVerified(goOn?: () => void) {
  const isVerified = isKycEligibleStatus(useSelector(selectUserDocStatus));
  useEffect(() => {
    if (isVerified) goOn?.();
  }, [isVerified]);
}
