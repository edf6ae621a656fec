import { useContext } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { loadProject, pollProject } from '../actions';
import { usePolling } from '../pieces/usePolling';
import { selectProject } from '../store/projectSlice';

/** Keeps the project of the page as it stands at the exchange. */
export function usePollProject(id: string) {
  const dispatch = useDispatch();
  usePolling(() => void dispatch(pollProject()));
  // On a phone, another project's page may have lain over this one, and left its own project behind.
  const isFocused = useContext(FocusedContext);
  const isHere = useSelector(selectProject).id === id;
  useUpdate(() => {
    if (isFocused && !isHere) dispatch(loadProject());
  }, [isFocused]);
}
