import { useDispatch, useSelector } from 'react-redux';
import { usePrevious } from '@/core/hooks';
import type { Mission } from '../records';
import { steps } from './commands';
import { mission as slice } from './slice';

/** One thing that can be done with a mission: it is sent once, and only where it changes something. */
export function useMissionCommand({ id, status }: Mission, command: keyof typeof steps) {
  const dispatch = useDispatch();
  const { error, ...state } = useSelector(slice.select);
  const loading = state[`${command}Loading`];
  const wasLoading = usePrevious(loading);
  const { asked, leadsTo } = steps[command];
  const send = (more?: { reason: string }) => {
    if (!loading && status !== leadsTo) dispatch(asked({ id, ...more }));
  };
  /** Right after it was done. */
  const loaded = Boolean(wasLoading && !loading && !error);
  return { send, loading, loaded };
}
