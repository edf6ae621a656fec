/*
 * Offers three ways to bring friends in: copy the link, share it, or invite somebody from a
 * searchable list. Typing changes the filter after a pause, and the list then asks for its data
 * through the callback it gets as `onLoad`. The box for an empty list waits for `meta`, so it
 * isn't shown before an answer has come.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import type { LoadedList } from '@/navigation';
import { share } from '@/platform/share';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { SearchInput } from '@/ui/classic/SearchInput';
import { Button } from '@/ui/kit/Button';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { minerFriends } from '../actions';
import type { MinerFriend } from '../records';
import { styles } from '../styles';
import { FriendsList } from './FriendsList';

interface Props extends Omit<LoadedList, 'onLoad'> {
  friends: MinerFriend[];
  inviteUrl: string;
  handleFetchFriendsList(wanted: NonNullable<Parameters<typeof minerFriends.request>[0]>): void;
  onInviteFriend(friendId: MinerFriend['id']): void;
}

export function MinerFriendsView({ inviteUrl, handleFetchFriendsList, ...list }: Props) {
  // The name last searched for, not each letter typed. When empty, no filter is passed, and an
  // empty list reads as having no friends rather than nothing found.
  const [username, setUsername] = useState('');
  // Waits 500 ms after typing, which spares the server a request for each letter.
  const search = useDebounce(setUsername, 500);
  const shareLink = () =>
    void share({ title: translate('invite_friend'), message: translate('room_invitation'), address: inviteUrl });
  return (
    <View style={styles.block}>
      <CopiableArea value={inviteUrl} name={translate('room_invite_link')} textTruncate={false} />
      <Button size="small" fullWidth title={translate('room_share_link')} onPress={shareLink} />
      <SearchInput
        sm
        testID="search-friend"
        placeholder={translate('room_search_friend')}
        onChangeText={text => search(text.trim())}
      />
      <FriendsList
        {...list}
        pageKey="friends-page"
        filters={username ? { username } : undefined}
        onLoad={handleFetchFriendsList}
      />
      {list.meta && list.friends.length === 0 && (
        <EmptyBox title={translate(username ? 'ui_nothing_found' : 'referral_no_friend')} />
      )}
    </View>
  );
}
