/*
 * Answers the requests for finding, opening and joining mining rooms and for looking at locked
 * rewards. The rules on who may enter are kept in roomBook; these handlers pick the room or
 * template and hand it over. Creating and joining both answer with infoOf, read after the change,
 * so the caller gets the new state at once.
 */
import type {
  LockedRoomsPage,
  MiningRoomsPage,
  MiningRoomTemplate,
  NewMiningRoom,
} from '@/features/launchpad/mining/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { lockedRewards } from './lockedRewards';
import { recordOf } from './room';
import { roomBook } from './roomBook';
import { templates } from './templates';

/** Finding a room, opening one, and coming in. */
export const roomRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const book = roomBook(sandbox);

  api.get<{ Querystring: PageQuery & { room_id?: string; invited_by?: string } }>(
    '/api/v1/mining_rooms/list_rooms',
    async ({ user, query }): Promise<MiningRoomsPage> => {
      // The query holds text and the room a number, hence the comparison as text.
      const isWanted = ({ id }: { id: number }) => query.room_id === undefined || String(id) === query.room_id;
      // A private room is found by those who were invited.
      const invitedTo =
        user && query.room_id ? book.all().filter(room => book.inviterOf(user, room, query.invited_by)) : [];
      // An open room can also be one that the user was invited to. The Set keeps it once, since
      // both lists hold the same room objects.
      const found = [...new Set([...book.open(), ...invitedTo])].filter(isWanted);
      const { items, meta } = pageOf(found, query);
      return { mining_rooms: items.map(recordOf), meta };
    },
  );
  api.get('/api/v1/mining_rooms/room_templates', async (request): Promise<MiningRoomTemplate[]> => {
    signedIn(request);
    // isSlow steers the sandbox's own choice of rooms and isn't part of the answer.
    return templates.map(({ isSlow: _, ...template }) => template);
  });
  api.get('/api/v1/mining_rooms/miner_info', async request => book.infoOf(signedIn(request)));

  api.post<{ Body: Partial<NewMiningRoom> }>('/api/v1/mining_rooms/create_room', async request => {
    const user = signedIn(request);
    const { avatar_url, is_private, mining_room_template_id } = request.body;
    const template = templates.find(({ id }) => id === mining_room_template_id);
    if (!template) refuse('Choose a kind of room.', 'Vui lòng chọn loại phòng.');
    const own = book.roomOf(user);
    // join checks this too, but by then make would have left an empty room in the book.
    if (own) refuse(`You're already in room ${own.id}.`, `Bạn đang ở trong phòng ${own.id}.`);
    // The creator gets into a private room without an inviter because it has no members yet.
    book.join(user, book.make({ template, picture: avatar_url, isPrivate: is_private === true }));
    return book.infoOf(user);
  });

  api.post<{ Body: { room_id?: number; invited_by?: string } }>('/api/v1/mining_rooms/join_room', async request => {
    const user = signedIn(request);
    const { room_id, invited_by } = request.body;
    // Quickly means: where the fewest are missing.
    const places = ({ members, template }: (typeof soonest)[number]) => template.number_miner_max - members.length;
    // filter gives a new array, so sorting it leaves the book's order alone.
    const soonest = book.open().filter(({ template }) => !template.isSlow);
    soonest.sort((one, other) => places(one) - places(other));
    // With an id, private, slow and challenge rooms can be reached as well. If nothing is found,
    // join receives undefined and refuses. Of rooms lacking 2 and 5 people, a request without an
    // id gets the one lacking 2.
    const wanted = room_id === undefined ? soonest[0] : book.all().find(({ id }) => id === Number(room_id));
    book.join(user, wanted, invited_by);
    return book.infoOf(user);
  });

  api.get<{ Querystring: PageQuery }>(
    '/api/v1/mining_rooms/locked_rooms',
    async (request): Promise<LockedRoomsPage> => {
      // These come from lockedRewards and not from the book, since they belong to earlier rooms.
      const { items, meta } = pageOf(lockedRewards(sandbox).of(signedIn(request)), request.query);
      return { mining_rooms: items.map(locked_info => ({ locked_info })), meta };
    },
  );
};
