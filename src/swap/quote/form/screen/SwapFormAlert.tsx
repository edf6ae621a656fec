import type { Ref } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { selectSwapCreateError, swapCreateSlice } from '../../create';
import { resetCreateSwapResult } from '../../create/actions';
import { renderAlert } from '../../create/renderAlert';

const ON_ITS_WAY = ['pending', 'placing', 'executing'];

/** Tells on the form itself that a swap is on its way, or why it is not. */
export function SwapFormAlert({ ref }: { ref?: Ref<View> }) {
  const dispatch = useDispatch();
  const createError = useSelector(selectSwapCreateError);
  const isBeingProcessed = useSelector((state: RootState) =>
    ON_ITS_WAY.includes(swapCreateSlice.select(state).swap?.status ?? ''),
  );
  return (
    <View ref={ref} aria-live="polite">
      {renderAlert({
        ...{ createError, isBeingProcessed },
        resetCreateSwapResult: () => void dispatch(resetCreateSwapResult()),
      })}
    </View>
  );
}
