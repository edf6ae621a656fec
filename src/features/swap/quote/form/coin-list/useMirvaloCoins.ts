/*
 * Loads extra coin options into the swap form's state while a coin list is open, and hands them
 * back with a function that opens their site.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import { openURL } from '@/platform/openURL';
import { addUpMirvalo, clearMirvalo } from '../state/actions';
import { selectSwapFormState } from '../state/selectors';

/** The coins that only the sister product has, while the list is open, and the way there. */
export function useMirvaloCoins(isOpened: boolean, coinsToSwap: string[]) {
  const dispatch = useDispatch();
  const address = useServerEnv('mirvalo_url', '');
  const options = useSelector((state: RootState) => selectSwapFormState(state).mirvaloOptions);
  // The codes are joined so that a new array with the same coins does not load again. Closing the
  // list or changing the coins clears the options first.
  useEffect(() => {
    if (!isOpened || !address) return;
    dispatch(addUpMirvalo({ coinsToSwap }));
    return () => void dispatch(clearMirvalo());
  }, [dispatch, isOpened, address, coinsToSwap.join()]);
  // An option without a name is shown by its code in upper case.
  return {
    mirvaloOptions: options.map(option => ({ ...option, name: option.name ?? toUpperCase(option.currency) })),
    openMirvalo: () => void openURL(address),
  };
}
