/*
 * Keeps the box and the state of its loading; each of the three actions replaces the whole state.
 */
import { defineSlice } from '@/core/store';
import { fetchGiftBox, fetchGiftBoxError, fetchGiftBoxSuccess } from './actions';
import type { GiftBox } from './records';

interface GiftBoxState {
  loading: boolean;
  loaded: boolean;
  error: string | null;
  data: GiftBox | null;
}

export const giftBox = defineSlice({
  key: 'giftBox',
  initial: { loading: true, loaded: false, error: null, data: null } as GiftBoxState,
  on: on => {
    // The old box stays during a new request, so its link can still be opened.
    on(fetchGiftBox, ({ data }) => ({ loading: true, loaded: false, error: null, data }));
    on(fetchGiftBoxSuccess, (_, { data }) => ({ loading: false, loaded: true, error: null, data }));
    // Drops the box, so that the next press asks again, unless the button has a giftBoxLink of its
    // own.
    on(fetchGiftBoxError, (_, { error }) => ({ loading: false, loaded: false, error: error.message, data: null }));
  },
  resetAtLogout: true,
});
