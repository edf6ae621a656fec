/*
 * Holds how far the request has come, which decides what the page and the form draw.
 */
import { defineSlice } from '@/core/store';
import { closeUnblockRequest, requestUnblock, requestUnblockError, requestUnblockSuccess } from './actions';

/**
 * The error text exists only together with 'failed', so check the status before reading it. Each
 * action replaces the whole state, and a new attempt thereby drops the old text.
 */
type UnblockRequestState = { status: 'open' | 'sending' | 'sent' } | { status: 'failed'; error: string };

const initial: UnblockRequestState = { status: 'open' };

export const unblockRequestSlice = defineSlice<UnblockRequestState>({
  key: 'unblockBalanceRequest',
  initial,
  on: on => {
    on(requestUnblock, () => ({ status: 'sending' }));
    on(requestUnblockSuccess, () => ({ status: 'sent' }));
    on(requestUnblockError, (_, error) => ({ status: 'failed', error }));
    on(closeUnblockRequest, () => initial);
  },
  resetAtLogout: true,
});
