/** A race for people who bring friends: the more they swap, the further one comes. */
import { type Feature, untilLogout } from '@/core/store';
import { watchGameFriendshipRace } from './routine';
import { gameFriendshipRace } from './slice';

export { FriendshipRacePage } from './FriendshipRacePage';
export const gameFriendshipRaceFeature: Feature = {
  slices: [gameFriendshipRace],
  routines: { watchGameFriendshipRace: untilLogout(watchGameFriendshipRace) },
};
