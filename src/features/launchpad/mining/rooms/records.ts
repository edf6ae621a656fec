import type { PagingMeta } from '@/core/location/records';
import type { Amount } from '@/core/market/records';

/** People who mine together. */
export interface MiningRoom {
  id: number;
  avatar_url: string;
  is_challenge: boolean;
  /** In no list: only whom a member invited gets in. */
  is_private: boolean;
  /** In KOVRA, for all members together. The list reads the one field, the own room the other. */
  reward: Amount;
  total_kovra: Amount;
  /** Members who had never mined before, and how many of them the room needs to begin. */
  newbie: number;
  newbie_need: number;
  veteran: number;
  veteran_need: number;
  number_miner_now: number;
  number_miner_max: number;
  is_full: boolean;
}

export interface MiningRoomsPage {
  mining_rooms: MiningRoom[];
  meta: PagingMeta;
}

/** In KOVRA, what the current room brings to the user. */
export interface MinerReceive {
  kovra_per_miner: Amount;
  kovra_invite_newbie: Amount;
  kovra_invite_new_signup: Amount;
  kovra_bonus_newbie_join: Amount;
  kovra_total: Amount;
}

/** How the user stands with the rooms. */
export interface MinerInfo {
  current_room: MiningRoom | null;
  /** The usernames of everybody in it, who came first first. */
  members: string[];
  is_mining: boolean;
  mining_ends_at_timestamp: number | null;
  /** Unix seconds: until then the room waits for members. Null in a challenge, and while it mines. */
  closes_at_timestamp: number | null;
  /** The last room did not fill in time. */
  has_expired: boolean;
  is_newbie: boolean;
  kovra_reward_lock: Amount;
  miner_receive: MinerReceive;
}

/** A kind of room that one may open. */
export interface MiningRoomTemplate {
  id: number;
  name: string;
  number_miner_max: number;
  newbie_need: number;
  veteran_need: number;
  reward: Amount;
}

/** What one says of a room to open it. */
export interface NewMiningRoom {
  /** Empty: the exchange chooses a picture. */
  avatar_url: string;
  is_private: boolean;
  mining_room_template_id: MiningRoomTemplate['id'];
}

export interface MinerFriend {
  id: number;
  username: string;
}

/** Friends come under the name of rooms. */
export interface MinerFriendsPage {
  mining_rooms: MinerFriend[];
  meta: PagingMeta;
}

export interface LockedRoom {
  locked_info: { id: number; kovra_lock: Amount; miners_without_kyc: number };
}

export interface LockedRoomsPage {
  mining_rooms: LockedRoom[];
  meta: PagingMeta;
}

export interface ChallengeRoom {
  challenge_room: MiningRoom | null;
  /** Unix seconds. */
  expired_at: number | null;
}

export interface ChallengeRank {
  rank: number;
  username: string;
  referrals_count: number;
}

/** How the user stands in the challenge. */
export interface ChallengeStanding {
  is_eligible: boolean;
  index: number;
  referrals_count: number;
  referrals_count_missing: number;
}

export interface ChallengeRanking {
  top_ranking: ChallengeRank[];
  rank_of_user: ChallengeStanding | null;
}
