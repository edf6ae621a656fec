/*
 * Draws a row for each friend on the loaded page and ties its invite button to that friend's id,
 * so rows needn't know it.
 */
import { type LoadedList, withLoading } from '@/navigation';
import type { MinerFriend } from '../records';
import { FriendRow } from './FriendRow';

interface Props extends LoadedList {
  friends: MinerFriend[];
  onInviteFriend(friendId: MinerFriend['id']): void;
}

export const FriendsList = withLoading({ displayWhileLoading: false })(({ friends, onInviteFriend }: Props) =>
  friends.map(friend => <FriendRow key={friend.id} friend={friend} onInvite={() => onInviteFriend(friend.id)} />),
);
