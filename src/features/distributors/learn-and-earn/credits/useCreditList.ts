import { useCallback, useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { reloadUser } from '@/core/session/actions';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { CreditListActions } from './actions';
import type { creditProgram } from './slice';

/** A list of points, loaded each time its page comes to the front. Points arrive by themselves, so the balance comes along. */
export function useCreditList(list: typeof creditProgram, { request }: CreditListActions) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const onReload = useCallback(() => {
    dispatch(request());
    dispatch(reloadUser({ hideLoading: true }));
  }, [dispatch, request]);
  useEffect(() => {
    if (isInFront) onReload();
  }, [isInFront, onReload]);
  const state = useSelector(list.select);
  // What failed without a connection comes by itself once there is one again.
  useMissedMessages(() => void (isInFront && state.error && onReload()));
  return { ...state, onReload };
}
