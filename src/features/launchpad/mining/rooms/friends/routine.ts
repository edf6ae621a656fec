import { call, takeEvery, takeLatest } from 'typed-redux-saga';
import { get, post } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { inviteFriends, minerFriends } from '../actions';
import { answering, refuse } from '../answering';
import type { MinerFriendsPage } from '../records';

export const watchMinerFriends = untilLogout(function* () {
  yield* takeLatest(minerFriends.request, handleFetchMinerFriends); // the list is that of the name typed last
  // Each invitation to its end: one that is refused must not look like one that went out.
  yield* takeEvery(inviteFriends.request, handleInviteFriends);
});

const handleFetchMinerFriends = answering(
  minerFriends,
  ({ page = 1, perPage = 5, username }: Parameters<typeof minerFriends.request>[0]) =>
    call(get<MinerFriendsPage>, '/api/v1/mining_rooms/friends_list', {
      ...(username && { username }),
      page,
      per_page: perPage,
    }),
);

function* handleInviteFriends({ payload: { friend_id } }: ActionOf<typeof inviteFriends.request>) {
  try {
    yield* call(post, '/api/v1/mining_rooms/invite_friends', { friend_id });
    noticeSuccess(translate('invite_friend_success'));
  } catch (error) {
    yield* refuse(inviteFriends.requestError, error);
  }
}
