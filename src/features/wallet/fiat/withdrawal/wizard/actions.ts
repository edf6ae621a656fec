import { action } from '@/core/store/action';
import type { AccountKind } from '../accounts/actions';
import type { FiatWithdrawal } from '../records';

const type = (name: string) => `vantorix/dashboard/wallets/fiat/withdrawal/wizard/${name}`;

/** How long money takes to reach each bank: as "text", in words. */
export const fetchEstimatedFiatWithdrawalDurations = action<{ currency: string; duration_format: 'text' }>(
  type('FETCH_ESTIMATED_FIAT_WITHDRAWAL_DURATIONS'),
);
export const fetchEstimatedFiatWithdrawalDurationsSuccess = action<{
  estimatedFiatWithdrawalDurations: Record<string, string>;
}>(type('FETCH_ESTIMATED_FIAT_WITHDRAWAL_DURATIONS_SUCCESS'));

/** Looks for a withdrawal that is still under way. Its page opens in place of a second one. */
export const fetchCurrentFiatWithdrawal = action<{ currency: string }>(type('FETCH_CURRENT_FIAT_WITHDRAWAL'));
export const fetchCurrentFiatWithdrawalSuccess = action<{ currentFiatWithdrawal: FiatWithdrawal | null }>(
  type('FETCH_CURRENT_FIAT_WITHDRAWAL_SUCCESS'),
);
export const fetchCurrentFiatWithdrawalError = action(type('FETCH_CURRENT_FIAT_WITHDRAWAL_ERROR'));

export const fetchLastUsedFiatWithdrawalAccount = action<
  AccountKind & { callback(isKnown: boolean, answer: unknown): void }
>(type('FETCH_LAST_USED_FIAT_WITHDRAWAL_ACCOUNT'));
