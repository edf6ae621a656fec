import type { ApiError, Callback } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { LaeSharing, NewSharing } from './records';

const type = (name: string) => `vantorix/learnAndEarn/${name}`;

/** Which stories or questions are meant. */
export interface SharingsOfLesson {
  lessonId: number;
  forQuestion: boolean;
}

/** Without a page: every page that the reader has opened, anew. */
export const loadSharings = action<SharingsOfLesson & { page?: number }>(type('laeSharings/LOAD_SHARINGS'));
export const loadSharingsSuccess = action<SharingsOfLesson & { lae_sharings: LaeSharing[]; meta: PagingMeta }>(
  type('laeSharings/LOAD_SHARINGS_SUCCESS'),
);
export const loadSharingsError = action<{ lessonId: number; error: ApiError }>(type('laeSharings/LOAD_SHARINGS_ERROR'));

/** The form keeps its text until it hears that the sharing has arrived. */
export const createSharing = action<NewSharing & { callback?: Callback<unknown> }>(
  type('sharingCreate/CREATE_SHARING'),
);
export const createSharingSuccess = action<LaeSharing>(type('sharingCreate/CREATE_SHARING_SUCCESS'));
export const createSharingError = action<{ lessonId: number; error: ApiError }>(
  type('sharingCreate/CREATE_SHARING_ERROR'),
);

/** A sharing is new, or stands differently now. */
export const updateSharingsChange = action<{ sharing: LaeSharing }>(type('sharingPusher/UPDATE_SHARINGS_CHANGE'));
/** A screen shows what is written about a lesson live, until it leaves. */
export const subscribeSharingsChange = action<{ lessonId: number }>(type('sharingPusher/SUBSCRIBE_SHARINGS_CHANGE'));
export const unsubscribeSharingsChange = action(type('sharingPusher/UNSUBSCRIBE_SHARINGS_CHANGE'));

/** Takes the sharing as the reader saw it. */
export const likeSharing = action<LaeSharing>(type('sharingPusher/LIKE_SHARING'));
export const likeSuccess = action<{ sharing: LaeSharing }>(type('sharingPusher/LIKE_SUCCESS'));
