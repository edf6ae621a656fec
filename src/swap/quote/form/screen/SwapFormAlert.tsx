import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { renderAlert, selectSwapCreateError, swapCreateSlice } from '../../create';
import { resetCreateSwapResult } from '../../create/actions';

const ON_ITS_WAY = ['pending', 'placing', 'executing'];

/** Tells beside the button that a swap is on its way, or why it is not: there it is in sight on every screen. */
export function SwapFormAlert() {
  const dispatch = useDispatch();
  const createError = useSelector(selectSwapCreateError);
  const isBeingProcessed = useSelector((state: RootState) =>
    ON_ITS_WAY.includes(swapCreateSlice.select(state).swap?.status ?? ''),
  );
  const alert = renderAlert({
    ...{ createError, isBeingProcessed },
    resetCreateSwapResult: () => void dispatch(resetCreateSwapResult()),
  });
  return (
    <View aria-live="polite" style={alert && styles.place}>
      {alert}
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginBottom: 12 } });
