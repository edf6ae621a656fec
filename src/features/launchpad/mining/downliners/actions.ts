/*
 * Names what can happen to the list of friends: a fetch, its two outcomes, and the reminder. The
 * routine answers the fetch and the reminder, and the slice follows the fetch and its outcomes.
 */
import { action } from '@/core/store/action';
import type { DownlinersPage, DownlinerTier } from '../records';

const type = (name: string) => `vantorix/miningKovra/${name}`;

/**
 * A page or size left out becomes page 1 with 10 entries in the routine.
 */
export const fetchDownliners = action<{ tier: DownlinerTier; page?: number; perPage?: number }>(
  type('FETCH_DOWNLINER'),
);
export const fetchDownlinersSuccess = action<DownlinersPage>(type('FETCH_DOWNLINERS_SUCCESS'));
export const fetchDownlinersError = action<{ error: string }>(type('FETCH_DOWNLINERS_ERRORS'));

/** Asks all of them to verify who they are. */
export const requestRemindDownlinersKyc = action('vantorix/mining-kovra/REQUEST_REMIND_DOWNLINERS_KYC');
