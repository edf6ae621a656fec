/*
 * Connects the lesson in the store with the id asked for, and offers one function that both the
 * first load and a retry use.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { MlmLesson } from '../records';
import { selectLessonDetail } from '../slice';
import { useOwnRecord } from '../useOwnRecord';
import { fetchMlmLesson, trackStartLesson } from './actions';
import { fetchUserPassedQuestionIds } from './quiz/actions';

/** The lesson that an address names, and how far its loading is. */
export function useLesson(id: string) {
  const dispatch = useDispatch();
  const { error, notFound, mlmLesson } = useSelector(selectLessonDetail);
  // The last two requests end without a call to the server when nobody is logged in.
  const onReload = () => {
    dispatch(fetchMlmLesson(id));
    dispatch(trackStartLesson(id));
    dispatch(fetchUserPassedQuestionIds(id));
  };
  const isThere = useOwnRecord({ id, stored: mlmLesson.id, hasFailed: Boolean(error), load: onReload });
  // The stored lesson starts as an empty object despite the cast, so its fields may be read only
  // once loading and error are out of the way.
  return { mlmLesson: mlmLesson as MlmLesson, loading: !isThere && !error, error, notFound, onReload };
}
