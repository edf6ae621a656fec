import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { deleteFlashMessage } from './actions';

/** Takes a notice away as soon as it is no longer true, and with the page that it speaks of. */
export function useNoticeUntil(id: string, isOver: boolean) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (isOver) dispatch(deleteFlashMessage(id));
  }, [dispatch, id, isOver]);
  useEffect(() => () => void dispatch(deleteFlashMessage(id)), [dispatch, id]);
}
