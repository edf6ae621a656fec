import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { PageProps } from '@/navigation';
import { Loading } from '@/ui/components/Loading';
import { fetchReferralInfo } from '../actions';

/** The page behind a referral link: notes who sent the visitor and leads to the login. */
export function LoginReferralJoin({ match }: PageProps) {
  const dispatch = useDispatch();
  const { referral_code } = match.params;
  useEffect(() => {
    dispatch(fetchReferralInfo({ referral_code }));
  }, [dispatch, referral_code]);
  return <Loading />;
}
