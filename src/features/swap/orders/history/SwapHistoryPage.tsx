/*
 * Puts the swap history page together: the alert of a swap on its way, the filters and the list.
 * The page reads tab, pair and loading state from the history slice and asks for orders through
 * `loadSwaps`, while the list takes the orders themselves from the event pool. Live updates are
 * subscribed to and ended through the two actions given to `useLiveList`.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Container } from '@/ui/base/Container';
import { useLiveMarket } from '../swap-back';
import { loadSwaps, subscribeSwapUpdates, unsubscribeSwapUpdates } from './actions';
import { SwapHistoryAlert } from './SwapHistoryAlert';
import { SwapHistoryFilterView } from './SwapHistoryFilterView';
import { SwapList } from './SwapList';
import { selectSwapHistoryState } from './slice';

/** All swap orders of the user, open, closed and followed. */
export function SwapHistoryPage() {
  const dispatch = useDispatch();
  const { tabStatus, filters, loading, error, meta } = useSelector(selectSwapHistoryState);
  // Only the page number travels with the action. The saga reads tab and pair from the state when
  // it runs, so they must be set there first.
  const load = ({ page }: { page?: number }) => void dispatch(loadSwaps({ page }));
  useLiveMarket();
  useLiveList({ subscribe: subscribeSwapUpdates, unsubscribe: unsubscribeSwapUpdates, reload: load });
  return (
    <Container testID="swap-history">
      <PageHead title={translate('swap_history_title')} />
      <View style={styles.page}>
        <SwapHistoryAlert />
        <SwapHistoryFilterView />
        <SwapList
          filters={{ tabStatus, ...filters }}
          {...{ tabStatus, error, meta }}
          isLoading={loading}
          onLoad={load}
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
