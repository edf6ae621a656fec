import type { SandboxFeature } from './core/sandbox';
import { accountRequests } from './wallet/accountRequests';
import { balanceChanges } from './wallet/balanceChanges';
import { networks } from './wallet/networks';

/** What everybody owns, and how it changed. The ledger knows; here it is told. */
export const wallet: SandboxFeature = sandbox => {
  accountRequests(sandbox);
  balanceChanges(sandbox);
  networks(sandbox);
};
