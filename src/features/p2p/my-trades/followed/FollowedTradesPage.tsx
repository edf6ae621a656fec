/*
 * Shows two independent lists, one for each type that can be followed. Each section reads its own
 * part of the store, and its list calls onLoad with a request, which the section completes with
 * its type and dispatches. Unfollowing goes the same way and, once it has succeeded, asks for the
 * list again.
 */
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIsScreenRefreshing } from '@/core/app-state';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { loadMyFollowedTradesList, unfollowTrade } from './actions';
import { FollowedTradesList } from './FollowedTradesList';
import { FOLLOWABLE_TYPES, type FollowableType } from './records';
import { SwapMarket } from './SwapMarket';
import { selectFollowed } from './slice';

/** What the user follows: trades with others, then swap orders. */
export const FollowedTradesPage = () => (
  <View style={styles.page}>
    <FollowedOfType tradeType={FOLLOWABLE_TYPES.trade} title={translate('followed_trades')} pageKey="page" />
    <FollowedOfType tradeType={FOLLOWABLE_TYPES.instantOrder} title={translate('followed_swaps')} pageKey="swap-page" />
  </View>
);

interface FollowedOfTypeProps {
  tradeType: FollowableType;
  title: string;
  pageKey: string;
}

function FollowedOfType({ tradeType, title, pageKey }: FollowedOfTypeProps) {
  const dispatch = useDispatch();
  const { loading, ...list } = useSelector(selectFollowed(tradeType));
  const isRefreshing = useIsScreenRefreshing('DASHBOARD_P2P_EXCHANGE_SCREEN');
  // Holds the last request. A ref will do, because nothing drawn depends on it and a change need
  // not render again.
  const asked = useRef({});
  const onLoad = useCallback(
    (request: object) => {
      asked.current = request;
      dispatch(loadMyFollowedTradesList({ ...request, followableType: tradeType }));
    },
    [dispatch, tradeType],
  );
  // Repeating the last request brings back the list as it was last asked for, now without the
  // item. After a failure nothing is read again and the row stays.
  const handleUnfollowTrade = useCallback(
    (followableId: number | string) => {
      const onEnd = (isDone: boolean) => isDone && onLoad(asked.current);
      dispatch(unfollowTrade({ followableType: tradeType, followableId, onEnd }));
    },
    [dispatch, tradeType, onLoad],
  );
  // Most people only trade with others: whoever follows no swap reads nothing about them.
  const isOfSwaps = tradeType === FOLLOWABLE_TYPES.instantOrder;
  const isUnused = isOfSwaps && !list.error && !list.followedTrades?.length;
  // An unused section is hidden but still mounted: its list has to be there to call onLoad, or
  // swaps that are followed would never be found. After an error it does show. The swap market, by
  // contrast, is mounted only once there is a swap to value.
  return (
    <View style={isUnused ? styles.unused : styles.list}>
      <VText heading={2} type="h6">
        {title}
      </VText>
      {isOfSwaps && !isUnused && <SwapMarket />}
      <FollowedTradesList
        {...list}
        loading={loading && !isRefreshing}
        pageKey={pageKey}
        onLoad={onLoad}
        handleUnfollowTrade={handleUnfollowTrade}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 24 }, list: { gap: 12 }, unused: { display: 'none' } });
