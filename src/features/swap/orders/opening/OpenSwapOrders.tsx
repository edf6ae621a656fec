/*
 * Draws the block of open orders and keeps it fresh while its screen is in front. Coming to the
 * front subscribes to news and loads the list, leaving unsubscribes, and missed socket messages
 * cause a quiet fetch. The slice gives only the loading and error flags here; the refs to draw
 * come from their own hook.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useGetOpenSwapRefsList } from '../../quote/hooks';
import { DEFAULT_HISTORY_ITEM_PER_PAGE } from '../../quote/rules';
import { loadSwaps, swapUpdates } from './actions';
import { HistoryLink } from './HistoryLink';
import { SwapOpeningOrderList } from './SwapOpeningOrderList';
import { selectSwapOpeningOrdersState } from './slice';

/** What the user has under way, live for as long as the screen is in front. */
export function OpenSwapOrders() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const { loading, error } = useSelector(selectSwapOpeningOrdersState);
  const swapRefs = useGetOpenSwapRefsList();
  // Made anew on each render, but it holds nothing except a constant, so the effect below can do
  // without load among its dependencies.
  const page = { perPage: DEFAULT_HISTORY_ITEM_PER_PAGE };
  const load = () => void dispatch(loadSwaps.request(page));
  useEffect(() => {
    if (!isInFront) return;
    // Listening is asked for before the load, so that news is not missed while the list is on its
    // way.
    dispatch(swapUpdates.subscribe());
    load();
    return () => void dispatch(swapUpdates.unsubscribe());
  }, [dispatch, isInFront]);
  useMissedMessages(() => void dispatch(loadSwaps.fetch(page)));

  // Orders already listed stay on screen through a new load or a failure. The skeleton needs an
  // empty list, and an empty list that failed to load shows the failure alone, not the text that
  // there is nothing.
  const isEmpty = swapRefs.length === 0;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <VText heading={2} type="h4">
          {translate('swap_open_orders')}
        </VText>
        <HistoryLink />
      </View>
      {error && <LoadFailed message={error} onReload={load} isPart={!isEmpty} />}
      {isEmpty && loading && <Skeleton rows={2} rowHeight={116} />}
      {!(isEmpty && (loading || error)) && <SwapOpeningOrderList swapRefs={swapRefs} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
});
