import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setAfterLoginState } from '@/core/session/actions';
import { type PageProps, useLocationQuery } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';
import { fetchReferralInfo } from '../actions';

/** The page behind a referral link: notes who sent the visitor and leads to the login. */
export function LoginReferralJoin({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const { referral_code } = match.params;
  const { room_id, course } = useLocationQuery();
  useEffect(() => {
    // Friends are also invited into a mining room or to a course: that is what they want to see once they are in.
    const rooms = {
      type: 'root.landing',
      payload: { mode: 'kovra', is_mining_group: true },
      query: { room_id, invited_by: referral_code },
    };
    if (room_id) dispatch(setAfterLoginState(rooms));
    else if (/^\d+$/.test(`${course}`))
      dispatch(setAfterLoginState({ type: 'root.mlmTrainingCourseDetail', payload: { id: course } }));
    dispatch(fetchReferralInfo({ referral_code }));
  }, [dispatch, referral_code, room_id, course]);
  return <Loading />;
}
