/*
 * Maps a followed swap onto the common row frame, with the formatted source amount as title and
 * the swap's ref as the link's target.
 */
import { formatCoinAmount } from '@/core/amounts';
import { RowFrame } from './RowFrame';
import type { FollowedTrade } from './records';

interface SwapRowProps {
  item: FollowedTrade;
  onUnfollow(): void;
}

/** A swap order. */
export const SwapRow = ({ item, onUnfollow }: SwapRowProps) => (
  <RowFrame
    title={formatCoinAmount(item.source_amount, item.source_currency, { unitFormat: 'unit' })}
    to={{ type: 'root.swapDetails', payload: { ref: item.ref } }}
    createdAt={item.created_at}
    onUnfollow={onUnfollow}
  />
);
