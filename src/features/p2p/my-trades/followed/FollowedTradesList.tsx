/*
 * Lists followed items, each in the row that suits its type, and leaves the loading of pages to
 * the wrapper around it. The request to unfollow goes up to the parent, which owns the data.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { P2pRow } from './P2pRow';
import type { FollowedTrade } from './records';
import { SwapRow } from './SwapRow';

interface FollowedTradesListProps extends LoadedList {
  followedTrades?: FollowedTrade[];
  handleUnfollowTrade(followableId: number | string): void;
}

function FollowedTrades({ followedTrades = [], error, handleUnfollowTrade }: FollowedTradesListProps) {
  // After an error an empty list proves nothing, so it isn't said that nothing is followed.
  if (followedTrades.length === 0) return error ? null : <EmptyBox title={translate('followed_none')} />;
  return (
    <View testID="trades-list" style={styles.list}>
      {followedTrades.map(item => {
        const Row = item.trade_type === 'swap' ? SwapRow : P2pRow;
        // Two ids are at work: the record's own keys the row, while unfollowing needs that of the
        // followed thing.
        return <Row key={item.id} item={item} onUnfollow={() => handleUnfollowTrade(item.followable_id)} />;
      })}
    </View>
  );
}

export const FollowedTradesList = withComponentMemo(withLoading({ maxPageSize: 5 })(FollowedTrades), 'FollowedTrades');

const styles = StyleSheet.create({ list: { gap: 4 } });
