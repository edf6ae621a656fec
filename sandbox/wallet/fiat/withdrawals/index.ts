import type { SandboxFeature } from '../../../core/sandbox';
import { pastWithdrawals } from './pastWithdrawals';
import { payoutAccountRequests } from './payoutAccountRequests';
import { payouts } from './payouts';
import { withdrawalRequests } from './requests';

/** Money of countries on its way out of the wallets: by a bank, or by another user who needs it there. */
export const withdrawals: SandboxFeature = sandbox => {
  const parts = [payoutAccountRequests, pastWithdrawals, payouts, withdrawalRequests];
  for (const part of parts) part(sandbox);
};
