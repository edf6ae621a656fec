/*
 * Enters the deposits and loans that two people already had when the sandbox opened. Each goes
 * into the lending accounts with a start in the past, so its interest has been running since then.
 * A processed request with the same date goes into the history. Entering them moves no coins in
 * the ledger.
 */
import { forPeople, type People } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { Exact } from '../../swap/coins';
import { lendingAccounts } from './accounts';
import { lendingRequests } from './requestList';

interface Lent {
  daysAgo: number;
  type: 'Supply' | 'Borrow';
  coin: string;
  amount: string;
}

const DAY = 24 * 3600;
const people: People<Lent[]> = {
  linh: [
    { daysAgo: 41, type: 'Supply', coin: 'btc', amount: '0.05' },
    { daysAgo: 17, type: 'Borrow', coin: 'usdt', amount: '1300' },
  ],
  arjun: [
    { daysAgo: 63, type: 'Supply', coin: 'eth', amount: '1.5' },
    { daysAgo: 30, type: 'Supply', coin: 'btc', amount: '0.02' },
    { daysAgo: 9, type: 'Borrow', coin: 'usdt', amount: '2400' },
  ],
};

/** What people had lent and borrowed before the sandbox opened. */
export const firstLoans: SandboxFeature = sandbox => {
  const { clock } = sandbox;
  const accounts = lendingAccounts(sandbox);
  const requests = lendingRequests(sandbox);
  forPeople(sandbox, people, (user, lent) => {
    for (const { daysAgo, type, coin, amount } of lent) {
      const since = clock.seconds() - daysAgo * DAY;
      // Each coin stands once per person and side in the list above. change adds to an amount that
      // has its interest up to now, so a second entry with a past start would earn that time
      // twice.
      accounts.change(user, type === 'Supply' ? 'deposits' : 'borrows', coin, new Exact(amount), since);
      const facts = { status: 'processed', currency: coin, amount, processed_amount: amount } as const;
      requests.add(user, { request_type: `Lending${type}Request`, ...facts }, since);
    }
  });
};
