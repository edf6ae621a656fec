import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { selectUserId } from '@/core/session';
import type { RootState } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { followPostComments, leavePostComments, loadPostComments, refreshPostComments } from './actions';
import { selectPostComments } from './slice';

/** A post's comments, live for as long as its screen is in front. Their list loads them first. */
export function useComments(postId: number) {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const userId = useSelector(selectUserId);
  const { meta, error, ...thread } = useSelector((state: RootState) => selectPostComments(state, postId));

  useEffect(() => {
    if (!isFocused) return;
    dispatch(followPostComments(`${postId}`));
    return () => void dispatch(leavePostComments(`${postId}`));
  }, [isFocused, postId, dispatch]);
  // A covered screen hears nothing, and another user sees other comments.
  useUpdate(() => {
    if (isFocused) dispatch(refreshPostComments(`${postId}`));
  }, [isFocused, userId]);

  const isComing = thread.loading && thread.commentIds.length === 0;
  return {
    ...thread,
    meta: isComing ? undefined : meta,
    error: error?.message,
    onLoad: ({ page }: { page: number }) => void dispatch(loadPostComments({ postId, page })),
  };
}
