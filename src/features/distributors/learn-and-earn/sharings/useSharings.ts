import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import type { RootState } from '@/core/store';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadSharings, subscribeSharingsChange, unsubscribeSharingsChange } from './actions';
import { selectSharings } from './slice';

/** A lesson's stories or questions, live for as long as their screen is in front. Their list loads them first. */
export function useSharings(lessonId: number, forQuestion: boolean) {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { meta, error, ...lesson } = useSelector((state: RootState) =>
    selectSharings(state, { lessonId, forQuestion }),
  );

  useEffect(() => {
    if (!isInFront) return;
    dispatch(subscribeSharingsChange({ lessonId }));
    return () => void dispatch(unsubscribeSharingsChange());
  }, [dispatch, isInFront, lessonId]);
  // A covered screen hears nothing, and the screen above it may have shown another lesson.
  useUpdate(() => {
    if (isInFront) dispatch(loadSharings({ lessonId, forQuestion }));
  }, [isInFront]);

  const isComing = lesson.loading && lesson.sharingIds.length === 0;
  return {
    ...lesson,
    meta: isComing ? undefined : meta,
    error: error?.message,
    onLoad: ({ page }: { page: number }) => void dispatch(loadSharings({ lessonId, forQuestion, page })),
  };
}
