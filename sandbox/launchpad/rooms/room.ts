import Big from 'big.js';
import type { MinerReceive, MiningRoom } from '@/features/launchpad/mining/records';
import type { SandboxUser } from '../../core/users';
import type { Template } from './templates';

export interface Member {
  user: SandboxUser;
  /** Has never mined before. */
  isNewbie: boolean;
  /** Opened their account a short while ago, by somebody's link. */
  isNewSignup?: boolean;
  invitedBy?: SandboxUser;
}

export interface Room {
  id: number;
  template: Template;
  picture: string;
  isPrivate: boolean;
  isChallenge: boolean;
  /** Unix seconds. */
  openedAt: number;
  members: Member[];
  /** Whom a member has invited, and who that was. */
  invited: Map<SandboxUser, SandboxUser>;
  /** Unix seconds. Then it gives up if it isn't full; a challenge takes people until its own end. */
  closesAt?: number;
  /** Unix seconds; nothing until the room is full. */
  minesUntil?: number;
}

/** In KOVRA, for those whom one has brought. A challenge is about new accounts. */
const bonuses = { room: { newbie: 1, newSignup: 0.2 }, challenge: { newbie: 0.2, newSignup: 1 } };
const WELCOME = 0.5;

const newbies = ({ members }: Room) => members.filter(({ isNewbie }) => isNewbie).length;

export const isFull = ({ members, template }: Room) => members.length >= template.number_miner_max;

/** Who is still needed, of each kind. */
export const missing = (room: Room) => ({
  newbies: Math.max(0, room.template.newbie_need - newbies(room)),
  veterans: Math.max(0, room.template.veteran_need - (room.members.length - newbies(room))),
});

/** The last places are for those without whom the room could not begin. */
export function hasPlaceFor(room: Room, isNewbie: boolean) {
  const places = room.template.number_miner_max - room.members.length;
  return places > missing(room)[isNewbie ? 'veterans' : 'newbies'];
}

/** For all members together. A challenge brings more with each of them. */
export const rewardOf = ({ isChallenge, template, members }: Room) =>
  new Big(template.reward).times(isChallenge ? members.length : 1);

/** What a challenge pays to those in it: nothing until enough newbies have come. */
export const prizeOf = (room: Room) => (missing(room).newbies > 0 ? new Big(0) : rewardOf(room));

export function recordOf(room: Room): MiningRoom {
  const { id, template, members } = room;
  const reward = rewardOf(room).toFixed();
  return {
    id,
    avatar_url: room.picture,
    is_challenge: room.isChallenge,
    is_private: room.isPrivate,
    reward,
    total_kovra: reward,
    newbie: newbies(room),
    newbie_need: template.newbie_need,
    veteran: members.length - newbies(room),
    veteran_need: template.veteran_need,
    number_miner_now: members.length,
    number_miner_max: template.number_miner_max,
    is_full: isFull(room),
  };
}

/** What the room will bring to somebody; nothing to whoever is in none. */
export function receives(user: SandboxUser, room?: Room): MinerReceive {
  const own = room?.members.find(member => member.user === user);
  const brought = room?.members.filter(({ invitedBy }) => invitedBy === user) ?? [];
  // A fifth of what a challenge brings is for everybody in it, the rest for those who brought the most.
  const shared = room ? (room.isChallenge ? prizeOf(room).times(0.2) : rewardOf(room)) : new Big(0);
  const share = room ? shared.div(room.isChallenge ? room.members.length : room.template.number_miner_max) : shared;
  const bonus = bonuses[room?.isChallenge ? 'challenge' : 'room'];
  const parts = {
    kovra_per_miner: share.round(2, Big.roundDown),
    kovra_invite_newbie: new Big(bonus.newbie).times(brought.filter(({ isNewbie }) => isNewbie).length),
    kovra_invite_new_signup: new Big(bonus.newSignup).times(brought.filter(one => one.isNewSignup).length),
    kovra_bonus_newbie_join: new Big(own?.isNewSignup ? WELCOME : 0),
  };
  const kovra_total = Object.values(parts).reduce((sum, part) => sum.plus(part), new Big(0));
  const asText = Object.entries({ ...parts, kovra_total }).map(([name, amount]) => [name, amount.toFixed()]);
  return Object.fromEntries(asText);
}
