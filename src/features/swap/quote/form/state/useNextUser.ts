import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { selectLocationQuery, selectStateParams } from '@/core/location';
import type { RootState } from '@/core/store';
import { initSwapFormStatus } from './actions';
import { selectSwapFormState } from './selectors';

/** A form that lies open while its user leaves is emptied with everything of theirs: it begins anew for the next one. */
export function useNextUser() {
  const dispatch = useDispatch();
  const isLoaded = useSelector((state: RootState) => selectSwapFormState(state).loaded);
  const address = useSelector(selectStateParams);
  const query = useSelector(selectLocationQuery);
  useUpdate(() => {
    if (isLoaded) return;
    // On the phone another page may lie in front, whose address says nothing about swaps.
    const params = address.mode === 'swap' ? { ...address, ...query } : {};
    dispatch(initSwapFormStatus({ params }));
  }, [isLoaded]);
}
