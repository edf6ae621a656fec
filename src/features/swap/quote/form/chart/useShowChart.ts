/*
 * Gives a callback that opens the mounted sheet in the app, and on the website sets the flag that
 * mounts it.
 */
import { useDispatch } from 'react-redux';
import { isNativeApp } from '@/platform/target';
import { useSwapCreateBottomSheetRef } from '../screen/createScreen';
import { setSwapFormShowChart } from '../state/actions';

/** Opens the price chart. */
export function useShowChart() {
  const dispatch = useDispatch();
  const sheet = useSwapCreateBottomSheetRef();
  return () => (isNativeApp ? sheet.current?.open() : void dispatch(setSwapFormShowChart(true)));
}
