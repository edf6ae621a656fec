import { useDispatch, useSelector } from 'react-redux';
import type { CurrentUserRecord } from '@/core/session/records';
import { referralLink } from '@/features/wallet/dashboard/links';
import { getDomainWithCurrentModeAndCountry } from '@/navigation/menus';
import { inviteFriends, minerFriends } from '../actions';
import { MinerFriendsView } from './MinerFriendsView';
import { minerFriendsSlice, selectFriendsList, selectIsLoadingMinerFriends, selectMetaMinerFriends } from './slice';

interface Props {
  /** Says in the link which room it is about. */
  inviteParams: string;
  currentUser: CurrentUserRecord;
}

/** The ways to bring friends into the own room. */
export function MinerFriendsContainer({ inviteParams, currentUser }: Props) {
  const dispatch = useDispatch();
  const meta = useSelector(selectMetaMinerFriends);
  const { error } = useSelector(minerFriendsSlice.select);
  const { code } = currentUser.default_referral_link ?? {};
  const address = code ? referralLink(currentUser, { code }) : getDomainWithCurrentModeAndCountry();
  return (
    <MinerFriendsView
      friends={useSelector(selectFriendsList)}
      meta={meta}
      loading={useSelector(selectIsLoadingMinerFriends)}
      // Why an invitation didn't go is no fault of the list.
      error={meta ? null : error}
      inviteUrl={`${address}?${inviteParams}`}
      handleFetchFriendsList={wanted => void dispatch(minerFriends.request(wanted))}
      onInviteFriend={friend_id => void dispatch(inviteFriends.request({ friend_id }))}
    />
  );
}
