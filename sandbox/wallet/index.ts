import type { SandboxFeature } from '../core/sandbox';
import { accountRequests } from './accountRequests';
import { balanceChanges } from './balanceChanges';
import { networks } from './networks';

/** What everybody owns, and how it changed. The ledger knows; here it is told. */
export const wallet: SandboxFeature = sandbox => {
  accountRequests(sandbox);
  balanceChanges(sandbox);
  networks(sandbox);
};
