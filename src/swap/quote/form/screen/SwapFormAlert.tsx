import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { EventPool, useExternalStore } from '@/core/market';
import { translate } from '@/i18n';
import type { SwapOrder } from '@/swap/orders/records';
import { renderAlert, selectSwapCreateError, swapCreateSlice } from '../../create';
import { resetCreateSwapResult } from '../../create/actions';

const ON_ITS_WAY = ['pending', 'placing', 'executing'];

/** Why nothing comes of an order that had been placed, and where the coins are. */
function refusalOf(swap: SwapOrder | null) {
  if (swap?.status !== 'rejected') return null;
  const cameBack = translate('swap_order_returned_note', { coin: displayCurrency(swap.source_coin) });
  return [swap.status_explanation && translate(swap.status_explanation as string), cameBack].filter(Boolean).join(' ');
}

/** The order that was placed here, as it stands by now. */
function usePlacedSwap() {
  const placed = useSelector(swapCreateSlice.select).swap;
  const latest = useExternalStore(EventPool.openSwaps, ({ swaps }) => placed && swaps[placed.ref]);
  return (latest as SwapOrder | undefined) ?? placed;
}

/** Tells beside the button that a swap is on its way, or why it is not: there it is in sight on every screen. */
export function SwapFormAlert() {
  const dispatch = useDispatch();
  const swap = usePlacedSwap();
  const createError = useSelector(selectSwapCreateError) ?? refusalOf(swap);
  const alert = renderAlert({
    createError,
    isBeingProcessed: ON_ITS_WAY.includes(swap?.status ?? ''),
    resetCreateSwapResult: () => void dispatch(resetCreateSwapResult()),
  });
  return (
    <View aria-live="polite" style={alert && styles.place}>
      {alert}
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginBottom: 12 } });
