import type { SandboxFeature } from '../../../core/sandbox';
import { serverSettings } from '../../../environment/settings';
import { bankLinking } from './linkedAccounts';
import { depositMethods } from './methods';
import { ownAccountRequests } from './ownAccounts';
import { pastDeposits } from './pastDeposits';
import { payingPageRequests } from './payingPages';
import { depositSettings } from './places';
import { depositRequests } from './requests';
import { virtualAccounts } from './virtualAccounts';

/** Money of countries on its way into the wallets: the exchange's side, and that of the banks. */
export const deposits: SandboxFeature = sandbox => {
  serverSettings(sandbox).bring(depositSettings);
  const parts = [
    pastDeposits,
    depositMethods,
    bankLinking,
    ownAccountRequests,
    virtualAccounts,
    depositRequests,
    payingPageRequests,
  ];
  for (const part of parts) part(sandbox);
};
