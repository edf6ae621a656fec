import type { SandboxFeature } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { bankLinking } from './linkedAccounts';
import { depositMethods } from './methods';
import { payingPageRequests } from './payingPages';
import { depositSettings } from './places';
import { depositRequests } from './requests';

/** Money of countries on its way into the wallets: the exchange's side, and that of the banks. */
export const deposits: SandboxFeature = sandbox => {
  serverSettings(sandbox).bring(depositSettings);
  for (const part of [depositMethods, bankLinking, depositRequests, payingPageRequests]) part(sandbox);
};
