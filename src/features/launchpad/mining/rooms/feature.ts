/*
 * Gathers the state and the background routines of the mining rooms into one feature for the
 * store. The routines answer actions and put their results as further actions, which the slices
 * turn into state for the screens.
 */
import { walletConfigSlice } from '@/core/amounts/walletConfig';
import type { Feature } from '@/core/store';
import { challengeRoomRankingSlice } from './challenge/rankingSlice';
import { watchChallengeRoom, watchChallengeRoomRanking } from './challenge/routine';
import { challengeRoomSlice } from './challenge/slice';
import { watchMiningRoomTemplates } from './create/routine';
import { miningRoomTemplatesSlice } from './create/slice';
import { watchMinerFriends } from './friends/routine';
import { minerFriendsSlice } from './friends/slice';
import { watchMiningRoomsList } from './list/routine';
import { miningRoomsListSlice } from './list/slice';
import { watchLockRooms } from './locked/routine';
import { lockRoomsSlice } from './locked/slice';
import { watchMinerInfo } from './own/routine';
import { minerInfoSlice } from './own/slice';

/**
 * A new part of the rooms needs both its slice and its watcher entered here. The wallet
 * configuration is the exception: its slice comes from the core, and no routine for it stands in
 * this list.
 */
export const roomsFeature: Feature = {
  slices: [
    minerInfoSlice,
    miningRoomsListSlice,
    miningRoomTemplatesSlice,
    minerFriendsSlice,
    lockRoomsSlice,
    challengeRoomSlice,
    challengeRoomRankingSlice,
    walletConfigSlice,
  ],
  routines: {
    watchMinerInfo,
    watchMiningRoomsList,
    watchMiningRoomTemplates,
    watchMinerFriends,
    watchLockRooms,
    watchChallengeRoom,
    watchChallengeRoomRanking,
  },
};
