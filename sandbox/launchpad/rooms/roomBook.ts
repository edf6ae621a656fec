/*
 * Keeps the mining rooms and moves them through their life: make opens one, join and bring let
 * people in through add, and a full room mines until finish pays its members. A room that doesn't
 * fill in time goes through expire instead. Both ways end in close, which takes the room out of
 * the shared list; a room missing from that list counts as gone. Changes are sent to the listening
 * clients, and the sandbox's own people, marked as played, get neither messages nor pay.
 */
import Big from 'big.js';
import type { MinerInfo } from '@/features/launchpad/mining/records';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { invitations } from '../../rewards/referral/invitations';
import { referralLinks } from '../../rewards/referral/links';
import { makers } from '../../swap/makers';
import { lockedRewards } from './lockedRewards';
import { hasPlaceFor, isFull, type Member, missing, type Room, receives, recordOf } from './room';
import type { Template } from './templates';

/**
 * In seconds, like the times stored in a room; clock.after wants milliseconds, hence the factors
 * of 1000 below.
 */
const MINES_FOR = 60;
/** So long a room waits for friends, in seconds. */
const FILLS_WITHIN = 24 * 3600;
const WEEK = 7 * 24 * 3600;
/**
 * Must match the number of room pictures that articles.ts registers.
 */
const PICTURES = 6;

type NewRoom = { template: Template } & Partial<Pick<Room, 'picture' | 'isPrivate' | 'isChallenge'>>;

/** The mining rooms: who is in which, and what becomes of them. */
export const roomBook = service(sandbox => {
  const { clock, ledger, notices, random, rooms: lines, users } = sandbox;
  const locked = lockedRewards(sandbox);
  let rooms: Room[] = [];
  let lastId = 0;
  /** Whose last room closed because too few came. */
  const disappointed = new Set<SandboxUser>();

  // join keeps a user to one room, so the first match is enough. The sandbox's own people may sit
  // in several.
  const roomOf = (user: SandboxUser) => rooms.find(({ members }) => members.some(member => member.user === user));
  const people = ({ members }: Room) => members.flatMap(({ user }) => (user.played ? [] : [user]));
  // Any change in KOVRA, or a reward still locked, shows that somebody has mined or held it
  // before.
  const isNewbie = (user: SandboxUser) => locked.of(user).length === 0 && ledger.changes(user.id, 'kovra').length === 0;

  /** Who brought them: by name, by the link that they hold (its code), or by one that has brought them here since. */
  const inviterOf = (user: SandboxUser, room: Room, code?: unknown) => {
    const isMember = (sender?: SandboxUser) => sender !== user && room.members.some(one => one.user === sender);
    const sender = code ? referralLinks(sandbox).ownerOf(String(code)) : undefined;
    const came = invitations(sandbox).ofFriend(user);
    const newFriend = came && came.joinedAt >= room.openedAt ? came.referrer : undefined;
    // An invitation by name wins, even over a link. The other two count only if that person is a
    // member, and the link's owner goes before the referrer.
    return room.invited.get(user) ?? [sender, newFriend].find(isMember);
  };

  const infoOf = (user: SandboxUser): MinerInfo => {
    const room = roomOf(user);
    return {
      current_room: room ? recordOf(room) : null,
      members: room?.members.map(member => member.user.record.username) ?? [],
      is_mining: room?.minesUntil !== undefined,
      mining_ends_at_timestamp: room?.minesUntil ?? null,
      closes_at_timestamp: (!room?.minesUntil && room?.closesAt) || null,
      has_expired: !room && disappointed.has(user),
      is_newbie: room?.members.find(member => member.user === user)?.isNewbie ?? isNewbie(user),
      kovra_reward_lock: locked.sum(user).toFixed(),
      miner_receive: receives(user, room),
    };
  };
  // Sends the full state, so call it after the change and not before.
  const tell = (user: SandboxUser) => lines.send(`${user.id}:mining_room`, 'update', infoOf(user));
  locked.onFreed(tell);

  /** Everybody sees how a room fills. Private ones are seen by their members alone. */
  const show = (room: Room, facts: object = {}) => {
    // The facts come last and so override the record, as when expire reports a room as full.
    const record = { ...recordOf(room), ...facts };
    if (room.isChallenge) lines.send('challenge_room', 'update', record);
    else if (!room.isPrivate) lines.send('mining_rooms', 'update', record);
    for (const user of people(room)) tell(user);
  };

  const close = (room: Room) => {
    // Makes a new array instead of changing the old one, so a loop over the former list isn't
    // disturbed. Read it afresh through all or open.
    rooms = rooms.filter(other => other !== room);
    for (const user of people(room)) tell(user);
  };

  /** The room has mined: everybody gets what they were promised. */
  const finish = (room: Room) => {
    for (const user of people(room)) {
      // With a reward of 10 for three places and one newbie brought, who isn't a new sign-up, this
      // is 3.33 + 1 = 4.33. The amount is worked out while the members are still at hand.
      const won = receives(user, room).kovra_total;
      if (won === '0') {
        notices.notify(user.id, {
          message: said(
            'The challenge has ended without a prize: too few newbies joined.',
            'Thử thách đã kết thúc mà không có giải thưởng: chưa đủ người mới đào tham gia.',
          ),
          path: `/kovra/${user.record.country_code}`,
        });
        continue;
      }
      makers(sandbox).pay(user.id, 'kovra', new Big(won), { type: 'mining' });
      notices.notify(user.id, {
        message: said(
          `Your room has mined: ${won} KOVRA is in your wallet.`,
          `Phòng của bạn đã đào xong: ${won} KOVRA đã vào ví của bạn.`,
        ),
        path: `/home/${user.record.country_code}/dashboard/wallets`,
      });
    }
    // Comes after the payments, so the state sent to the members already includes them and shows
    // no current room.
    close(room);
  };

  const expire = (room: Room) => {
    // The timer from make fires even for rooms that have filled up or are gone. Those that mine
    // must be left to finish.
    if (room.minesUntil !== undefined || !rooms.includes(room)) return;
    show(room, { is_full: true }); // lists let go of it
    // Has to precede close, whose message reads has_expired from this set.
    for (const user of people(room)) disappointed.add(user);
    close(room);
  };

  // Callers make sure that a place is left. Adding to a full room would start a second timer for
  // finish.
  const add = (room: Room, member: Member) => {
    room.members.push(member);
    if (isFull(room)) {
      // Set before show, so that the message about the last arrival already says that the room is
      // mining.
      room.minesUntil = clock.seconds() + MINES_FOR;
      clock.after(MINES_FOR * 1000, () => finish(room));
    }
    show(room);
  };

  return {
    roomOf,
    inviterOf,
    infoOf,
    finish,
    people,
    all: () => rooms,
    /** Those that whoever looks for a room may see. */
    open: () => rooms.filter(room => !room.isPrivate && !room.isChallenge && !isFull(room)),

    make({ template, picture, isPrivate = false, isChallenge = false }: NewRoom): Room {
      // Ids start at 1 and aren't used again after a room closes.
      lastId += 1;
      const room: Room = {
        id: lastId,
        template,
        picture: picture || `/sandbox/mining-rooms/${(lastId % PICTURES) + 1}.svg`,
        isPrivate,
        isChallenge,
        openedAt: clock.seconds(),
        members: [],
        invited: new Map(),
      };
      rooms.push(room);
      // A challenge has its own timer in challenge.ts and must not expire here.
      if (!isChallenge) {
        room.closesAt = room.openedAt + FILLS_WITHIN;
        clock.after(FILLS_WITHIN * 1000, () => expire(room));
      }
      return room;
    },

    /** Somebody comes in by their own wish. */
    join(user: SandboxUser, room?: Room, code?: unknown) {
      const own = roomOf(user);
      if (own) refuse(`You're already in room ${own.id}.`, `Bạn đang ở trong phòng ${own.id}.`);
      if (!room || !rooms.includes(room))
        refuse('This room has closed. Choose another one.', 'Phòng này đã đóng. Vui lòng chọn phòng khác.');
      const newbie = isNewbie(user);
      // If two places are left and two newbies are still needed, a veteran is turned away although
      // the room isn't full.
      if (!hasPlaceFor(room, newbie))
        refuse(
          `Room ${room.id} is full. Choose another one.`,
          `Phòng ${room.id} đã đủ người. Vui lòng chọn phòng khác.`,
        );
      const invitedBy = inviterOf(user, room, code);
      // The first member is the one who opened the room and needs no inviter.
      if (room.isPrivate && room.members.length > 0 && !invitedBy)
        refuse('This room is private. Ask a member to invite you.', 'Đây là phòng riêng. Hãy nhờ thành viên mời bạn.');
      if (room.isChallenge && (user.record.level ?? 0) < 2)
        refuse(
          'Verify your identity to level 2 first, then join the challenge.',
          'Vui lòng xác minh danh tính đến cấp 2 trước khi tham gia thử thách.',
        );
      // Stands after the refusals, so a failed attempt doesn't wipe the notice of an expired room.
      disappointed.delete(user);
      // Without a referrer this is 0, which lies far more than a week back, so the user isn't a
      // new sign-up. Somebody who came by a link three days ago is one, if also a newbie.
      const joinedAt = invitations(sandbox).ofFriend(user)?.joinedAt ?? 0;
      const isNewSignup = newbie && clock.seconds() - joinedAt < WEEK;
      add(room, { user, isNewbie: newbie, isNewSignup, invitedBy });
    },

    /** One of the sandbox's own people comes: whoever is needed most, or the friend who was invited. */
    bring(room: Room, friend?: SandboxUser) {
      // Timers call this without looking first, so a full or closed room is passed over quietly
      // instead of refused.
      if (isFull(room) || !rooms.includes(room)) return;
      const isIn = (user: SandboxUser) => room.members.some(member => member.user === user);
      const user = friend ?? random.pick(users.all().filter(one => one.played && !isIn(one)));
      if (!user || isIn(user)) return; // a challenge can have taken everybody
      // The newcomer counts as a newbie as long as the room lacks some, and as a veteran after
      // that. isNewSignup stays unset, so they bring their inviter no sign-up bonus.
      add(room, { user, isNewbie: missing(room).newbies > 0, invitedBy: room.invited.get(user) });
    },
  };
});
