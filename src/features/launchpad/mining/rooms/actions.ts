import { type ActionCreator, action } from '@/core/store/action';
import type {
  ChallengeRanking,
  ChallengeRoom,
  LockedRoomsPage,
  MinerFriend,
  MinerFriendsPage,
  MinerInfo,
  MiningRoom,
  MiningRoomsPage,
  MiningRoomTemplate,
  NewMiningRoom,
} from './records';

const typesOf = (set: string) => (key: string) => `vantorix/miningKovra/${set}__${key}`;

export type Refused = ActionCreator<[payload: { error: string }], { error: string }>;

/** Something is asked of the servers, who answer it or refuse. */
const question = <Asked, Answer>(set: string) => {
  const type = typesOf(set);
  return {
    request: action<Asked>(type('REQUEST')),
    requestSuccess: action<Answer>(type('REQUEST_SUCCESS')),
    requestError: action<{ error: string }>(type('REQUEST_ERROR')) as Refused,
  };
};

/** Live news are heard from the one to the other. */
const following = (set: string) => {
  const type = typesOf(set);
  return { subscribe: action(type('SUBSCRIBE')), unsubscribe: action(type('UNSUBSCRIBE')) };
};

interface Page {
  page?: number;
  perPage?: number;
}

export const miningRooms = {
  /** A page of all open rooms, or the one room with this id. */
  ...question<Page & { roomId?: string | number | null }, MiningRoomsPage>('MINING_ROOMS'),
  ...following('MINING_ROOMS'),
  updateRoomInfo: action<{ roomInfo: MiningRoom }>(typesOf('MINING_ROOMS')('UPDATE_ROOM_INFO')),
};

/** One of them is chosen while somebody opens a room. */
export type TemplateChoice = MiningRoomTemplate & { selected?: boolean };

export const miningRoomTemplates = {
  ...question<void, MiningRoomTemplate[]>('MINING_ROOM_TEMPLATES'),
  setTemplateData: action<TemplateChoice[]>(typesOf('MINING_ROOM_TEMPLATES')('SET_TEMPLATE_DATA')),
};

/** Once it is open, its owner is in it: `minerInfo.refresh` says so. */
export const createMiningRoom = {
  request: action<NewMiningRoom>(typesOf('CREATE_MINING_ROOM')('REQUEST')),
  requestError: action<{ error: string }>(typesOf('CREATE_MINING_ROOM')('REQUEST_ERROR')) as Refused,
};

export const minerFriends = question<Page & { username?: string | null }, MinerFriendsPage>('FRIENDS_LIST');
export const inviteFriends = question<{ friend_id: MinerFriend['id'] }, void>('INVITE_FRIENDS');

export const lockRooms = question<Page, LockedRoomsPage>('LOCK_ROOMS');

export const minerInfo = {
  ...question<void, MinerInfo>('MINER_INFO'),
  refresh: action<MinerInfo>(typesOf('MINER_INFO')('REFRESH')),
  setCurrentRoom: action<MiningRoom>(typesOf('MINER_INFO')('SET_CURRENT_ROOM')),
};

/** Without an id into any room that has a place. */
export const joinTheRoom = question<MiningRoom['id'] | null | undefined, MinerInfo>('JOIN_THE_ROOM');
export const followCurrentRoom = following('FOLLOW_CURRENT_ROOM');

/** How the last challenge ended. */
export const requestChallengeRoomRanking = question<void, Pick<ChallengeRanking, 'top_ranking'>>(
  'CHALLENGE_ROOM_RANKING',
);
export const togglePartyRoomRankingModal = action('vantorix/miningKovra/TOGGLE_PARTY_ROOM_RANKING_MODAL');

export const challengeRoomActions = {
  ...question<void, ChallengeRoom>('CHALLENGE_ROOMS'),
  ...following('CHALLENGE_ROOMS'),
  updateRoomInfo: action<{ roomInfo: MiningRoom }>(typesOf('CHALLENGE_ROOMS')('UPDATE_ROOM_INFO')),
  expiredRoom: action(typesOf('CHALLENGE_ROOMS')('EXPIRED_ROOM')),
};

/** How the challenge that runs stands. Its types are spelt so, which keeps them apart from those of the last one. */
export const challengeRoomRankingActions = question<void, ChallengeRanking>('CHALLENGE_ROOM_RAKING');
