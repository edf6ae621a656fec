import { useEffect } from 'react';
import { reportError } from '@/core/analytics';
import { post } from '@/core/http';
import { useIsLoggedIn } from '@/core/session';
import { useLocationQuery } from '@/navigation';

/** A stranger who opens a page by a user's link is that user's friend, should they sign up. */
export function useSenderOfAddress() {
  const isLoggedIn = useIsLoggedIn();
  const { ref } = useLocationQuery();
  useEffect(() => {
    // A link that leads to nobody keeps no reader out.
    if (ref && !isLoggedIn) post('/api/v1/referral_trackings/ip', { referral_code: ref }).catch(reportError);
  }, [ref, isLoggedIn]);
}
