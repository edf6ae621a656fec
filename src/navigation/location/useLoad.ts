import { useDispatch, useSelector } from 'react-redux';
import type { Load } from '@/core/load';
import { isSameQuestion } from '@/core/load/defineLoad';
import { useLoadInFront } from './useLoadInFront';

/** What a page reads from the server, ready for `Loaded`. Asked for when the page comes to the front or asks for another. */
export function useLoad<Answer, Query extends object>(load: Load<Answer, Query>, query?: Query) {
  const dispatch = useDispatch();
  const { data, error, ...last } = useSelector(load.select);
  const onLoad = () => void dispatch(load.ask({ query }));
  useLoadInFront(onLoad, [JSON.stringify(query)]);
  // On the phone the same page may stand above this one, about something else.
  const isOwn = isSameQuestion(query, last.query);
  return { data: isOwn ? data : undefined, error: isOwn ? error : undefined, onLoad };
}
