import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { selectIsScreenRefreshing } from './selectors';

/** Whether somebody pulled this screen down and its data is still on the way. */
export const useIsScreenRefreshing = (name: string) =>
  useSelector((state: RootState) => selectIsScreenRefreshing(state, name));
