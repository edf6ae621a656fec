/*
 * Bundles the chat's state with its watcher, which untilLogout wraps before it is registered.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchLiveChat } from './routine';
import { liveChatSlice } from './slice';

export const liveChatFeature: Feature = {
  slices: [liveChatSlice],
  routines: { liveChat: untilLogout(watchLiveChat) },
};
