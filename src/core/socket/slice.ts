import { useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { defineSlice, type RootState } from '@/core/store';
import { messagesMissed } from './actions';

export const socketSlice = defineSlice({
  key: 'socket',
  initial: { timesMissed: 0 },
  on: on => {
    on(messagesMissed, state => ({ timesMissed: state.timesMissed + 1 }));
  },
});

/** Loads what a screen shows anew whenever messages about it may have been missed. */
export function useMissedMessages(load: () => void) {
  const timesMissed = useSelector((state: RootState) => socketSlice.select(state).timesMissed);
  useUpdate(load, [timesMissed]);
}
