import type { RootState } from '@/core/store';
import type { CurrentUserRecord } from './records';
import { currentUserSlice } from './slice';

/** A value of the user's record; absent when nobody is signed in. */
export const value =
  <Field extends keyof CurrentUserRecord>(field: Field) =>
  (state: RootState) =>
    currentUserSlice.select(state).user?.[field];

/** A yes or no of the user's record: an absent one means no. */
export const flag = (field: keyof CurrentUserRecord) => (state: RootState) =>
  currentUserSlice.select(state).user?.[field] === true;
