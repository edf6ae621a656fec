import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectIsUserLoading, useIsLoggedIn } from '@/core/session';
import { setAfterLoginState } from '@/core/session/actions';
import { noticeWarning } from '@/core/toast';
import { translate } from '@/i18n';
import { type PageProps, useLocationQuery } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';
import { fetchReferralInfo } from '../actions';

/** The page behind a referral link: notes who sent the visitor and leads to the login, or whoever is logged in home. */
export function LoginReferralJoin({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const isSettled = !useSelector(selectIsUserLoading);
  // Known once is enough: on a phone this page lies below the login, and would lead back there whoever just came in.
  const [isUserKnown, setUserKnown] = useState(isSettled);
  if (isSettled && !isUserKnown) setUserKnown(true);
  const { referral_code } = match.params;
  const { room_id, course } = useLocationQuery();
  useEffect(() => {
    if (!isUserKnown) return;
    // Friends are also invited into a mining room or to a course: that is what they want to see once they are in.
    const rooms = {
      type: 'root.landing',
      payload: { mode: 'kovra', is_mining_group: true },
      query: { room_id, invited_by: referral_code },
    };
    const isToCourse = /^\d+$/.test(`${course}`);
    if (room_id) dispatch(setAfterLoginState(rooms));
    else if (isToCourse)
      dispatch(setAfterLoginState({ type: 'root.mlmTrainingCourseDetail', payload: { id: course } }));
    dispatch(fetchReferralInfo({ referral_code, ...(room_id ? { params: { room_id } } : {}) }));
    if (isLoggedIn && !room_id && !isToCourse) noticeWarning(translate('login_invited_already'), { autoClose: 10_000 });
  }, [dispatch, isUserKnown, referral_code, room_id, course]);
  return <Loading />;
}
