import { forPeople, type People } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { consentPage } from './consentPage';
import { consents } from './consents';
import { linkedAccounts } from './linkedAccounts';
import { paidTrades } from './paidTrades';
import { paymentReports } from './reports';
import { linkedAccountRequests } from './requests';
import { linkedAccountSwitches } from './switches';

/** The banks that people can link, and whether the bank at which they have done so still reports to us. */
const people: People<{ banks: string[]; linked?: Record<string, boolean> }> = {
  linh: {
    banks: ['Vietcombank', 'Techcombank', 'ACB', 'VPBank'],
    linked: { Vietcombank: true, Techcombank: false },
  },
  thandi: { banks: ['Capitec', 'FNB', 'Standard Bank'] },
};

const firstAccounts: SandboxFeature = sandbox => {
  const accounts = linkedAccounts(sandbox);
  forPeople(sandbox, people, (user, { banks, linked = {} }) => {
    Object.assign(user.record, { p2p_banking_enabled: true, p2p_banking_names: banks });
    for (const [bank, isHeard] of Object.entries(linked)) {
      const account = accounts.add(user, bank);
      const consent = accounts.allow(account, consents(sandbox).accountAtBank(account));
      if (!isHeard) consent.until = sandbox.clock.now();
    }
  });
};

/** Bank accounts whose owners let their banks tell us of payments that come in. */
export const linkedAccountFeatures = [
  firstAccounts,
  linkedAccountRequests,
  consentPage,
  paymentReports,
  paidTrades,
  linkedAccountSwitches,
];
