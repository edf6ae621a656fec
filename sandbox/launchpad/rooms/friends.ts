/*
 * Lists the people a user has brought to the app and lets the user invite them into the current
 * mining room. Both routes draw on the same shortened list, so a friend beyond its end can be
 * neither found nor invited. An invitation is stored in the room itself, where roomBook later
 * reads who invited whom.
 */
import type { MinerFriendsPage } from '@/features/launchpad/mining/records';
import { said } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { invitations } from '../../rewards/referral/invitations';
import { roomBook } from './roomBook';

const MOST = 12;
const COMES_AFTER = 6000;

/** Friends whom one can bring into the own room. */
export const friends: SandboxFeature = sandbox => {
  const { api, clock, notices } = sandbox;
  const book = roomBook(sandbox);
  const friendsOf = (user: SandboxUser) =>
    invitations(sandbox)
      .of(user)
      .slice(0, MOST)
      .map(({ friend }) => friend);

  api.get<{ Querystring: PageQuery & { username?: string } }>(
    '/api/v1/mining_rooms/friends_list',
    async (request): Promise<MinerFriendsPage> => {
      // Without a name this is the empty text, which every username includes, so the whole list
      // comes back.
      const wanted = request.query.username?.toLowerCase() ?? '';
      const found = friendsOf(signedIn(request)).filter(({ record }) => record.username.toLowerCase().includes(wanted));
      const { items, meta } = pageOf(found, request.query);
      return { mining_rooms: items.map(({ id, record }) => ({ id, username: record.username })), meta };
    },
  );

  api.post<{ Body: { friend_id?: number } }>('/api/v1/mining_rooms/invite_friends', async request => {
    const user = signedIn(request);
    // A missing id becomes NaN, which equals no id and ends in the refusal below.
    const friend = friendsOf(user).find(({ id }) => id === Number(request.body.friend_id));
    if (!friend) refuse("This person isn't one of your friends.", 'Người này không phải bạn của bạn.');
    const room = book.roomOf(user);
    // minesUntil is set once the room is full, so from then on invitations are refused.
    if (!room || room.minesUntil !== undefined)
      refuse('Your room takes no one in any more.', 'Phòng của bạn không nhận thêm người nữa.');
    const { username } = friend.record;
    if (room.invited.has(friend)) refuse(`${username} has already been invited.`, `${username} đã được mời rồi.`);
    // Has to be stored before the friend comes: bring and join look here for the inviter, whose
    // bonus depends on it.
    room.invited.set(friend, user);
    // The room may fill or close during these six seconds; bring checks again and then does
    // nothing.
    if (friend.played) clock.after(COMES_AFTER, () => book.bring(room, friend));
    else
      notices.notify(friend.id, {
        message: said(
          `${user.record.username} invites you to mine in room ${room.id}.`,
          `${user.record.username} mời bạn cùng đào trong phòng ${room.id}.`,
        ),
        path: `/kovra/${friend.record.country_code}?room_id=${room.id}`,
      });
    return {};
  });
};
