/*
 * Binds two flash actions to the store's dispatch.
 */
import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { addFlashMessage, clearFlashMessages } from './actions';

/** Notices on the page, from components. */
export function useFlashMessage() {
  const dispatch = useDispatch();
  // Stays the same object while dispatch does, so effects can list it as an input without running
  // again.
  return useMemo(
    () => ({
      addFlashMessage: (message: Parameters<typeof addFlashMessage>[0]) => void dispatch(addFlashMessage(message)),
      clearFlashMessages: () => void dispatch(clearFlashMessages()),
    }),
    [dispatch],
  );
}
