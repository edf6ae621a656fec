import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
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
  const load = ({ page }: { page?: number }) => void dispatch(loadSwaps({ page }));
  useLiveMarket();
  useLiveList({ subscribe: subscribeSwapUpdates, unsubscribe: unsubscribeSwapUpdates, reload: load });
  useEffect(() => void setTranslated(translate('swap_history_title')), []);
  return (
    <Container testID="swap-history">
      <View style={styles.page}>
        {/* The phone's header says it already. */}
        {!isNativeApp && (
          <VText heading={1} type="h2">
            {translate('swap_history_title')}
          </VText>
        )}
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

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
