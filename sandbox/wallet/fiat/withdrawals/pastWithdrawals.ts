/*
 * Fills the withdrawal book with a history for two people. Entries go through the same `add` as
 * live withdrawals, so one that is still processing gets its money set aside, while finished ones
 * hold nothing. No steps are attached, so nothing here moves an entry on.
 */
import type { FiatWithdrawalStatus } from '@/features/wallet/fiat/withdrawal/records';
import { forPeople, type People } from '../../../core/people';
import type { SandboxFeature } from '../../../core/sandbox';
import { walletMoney } from '../money';
import { payoutAccounts } from './payoutAccounts';
import { withdrawalBook } from './withdrawalBook';

interface Past {
  currency: string;
  /** Oldest first. */
  withdrawals: [amount: string, status: FiatWithdrawalStatus][];
}

const people: People<Past> = {
  linh: {
    currency: 'vnd',
    withdrawals: [
      ['1800000', 'delivered'],
      ['2500000', 'cancelled'],
      ['600000', 'error'],
      ['600000', 'delivered'],
      ['3200000', 'delivered'],
    ],
  },
  arjun: {
    currency: 'inr',
    withdrawals: [
      ['12000', 'delivered'],
      ['3000', 'processing'],
    ],
  },
};

const DAY = 24 * 3600;

export const pastWithdrawals: SandboxFeature = sandbox => {
  const { clock } = sandbox;
  forPeople(sandbox, people, (owner, { currency, withdrawals }) => {
    const money = walletMoney(currency);
    // Accounts come newest first, so linh's history points to Techcombank, the later of the two
    // banks.
    const [account] = payoutAccounts(sandbox).of(owner, money);
    for (const [at, [fiat_amount, status]] of withdrawals.entries()) {
      // They lie six days apart and the last is six days old: of five, the first is (5 - 0) * 6 =
      // 30 days back.
      const created_at_timestamp = clock.seconds() - (withdrawals.length - at) * 6 * DAY;
      withdrawalBook(sandbox).add(owner, money, {
        ...{ fiat_amount, status, created_at_timestamp },
        processed_at_timestamp: status === 'processing' ? undefined : created_at_timestamp + 130 + at * 45,
        withdrawal_details: account?.details ?? {},
      });
    }
  });
};
