/*
 * Fetches a page of locked rooms on request until logout. takeLatest drops a fetch still under way
 * when another page is wanted, so a slow earlier answer can't replace the later one.
 */
import { call, takeLatest } from 'typed-redux-saga';
import { get } from '@/core/http';
import { untilLogout } from '@/core/store';
import { lockRooms } from '../actions';
import { answering } from '../answering';
import type { LockedRoomsPage } from '../records';

export const watchLockRooms = untilLogout(function* () {
  yield* takeLatest(lockRooms.request, handleFetchLockedRooms);
});

const handleFetchLockedRooms = answering(
  lockRooms,
  ({ page = 1, perPage = 5 }: Parameters<typeof lockRooms.request>[0]) =>
    call(get<LockedRoomsPage>, '/api/v1/mining_rooms/locked_rooms', { page, per_page: perPage }),
);
