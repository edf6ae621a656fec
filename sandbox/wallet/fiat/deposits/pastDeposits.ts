/*
 * Gives some of the sandbox's people a history of fiat deposits. Each amount and status in the
 * table becomes one record in the deposit book, entered directly with add instead of being ordered
 * and moved from status to status. Times are counted back from the sandbox clock.
 */
import type { FiatDepositStatus } from '@/features/wallet/fiat/deposit/records';
import { forPeople, type People } from '../../../core/people';
import type { SandboxFeature } from '../../../core/sandbox';
import { walletMoney } from '../money';
import { depositBook, isOver } from './depositBook';
import { receivingAccount, receivingBank } from './places';

interface Past {
  currency: string;
  /** Oldest first. None still has to be paid: that would stand before a new one. */
  deposits: [amount: string, status: FiatDepositStatus][];
}

/** What was processed has been spent since. */
const people: People<Past> = {
  linh: {
    currency: 'vnd',
    deposits: [
      ['3000000', 'processed'],
      ['1500000', 'cancelled'],
      ['750000', 'illegal'],
      ['2400000', 'refunded'],
      ['5000000', 'processed'],
      ['900000', 'refunding'],
      ['1200000', 'locked'],
      ['650000', 'locked_due_to_unverified_ownership'],
      ['2000000', 'ownership_verifying'],
      ['800000', 'awaiting'],
      ['1100000', 'reflect_data_pending'],
      ['4000000', 'verifying'],
      ['12000000', 'processed'],
    ],
  },
  chidi: { currency: 'ngn', deposits: [['250000', 'processed']] },
  arjun: {
    currency: 'inr',
    deposits: [
      ['18000', 'processed'],
      ['9500', 'locked'],
      ['4200', 'locked_due_to_unverified_ownership'],
    ],
  },
};

const DAY = 24 * 3600;

export const pastDeposits: SandboxFeature = sandbox => {
  const { clock } = sandbox;
  forPeople(sandbox, people, (owner, { currency, deposits }) => {
    const money = walletMoney(currency);
    const bank = receivingBank(money.country);
    for (const [at, [fiat_amount, status]] of deposits.entries()) {
      // Rows lie five days apart and end five days ago: of linh's 13 deposits the first is dated
      // 65 days back, the last 5. A row appended at the end pushes those before it five days
      // further into the past.
      const created_at_timestamp = clock.seconds() - (deposits.length - at) * 5 * DAY;
      // Only a status that isOver accepts gets a processing time: 95 seconds after creation for
      // the first row and 40 more for each row after it, so 175 for the third.
      depositBook(sandbox).add(owner, money, {
        ...{ fiat_amount, status, created_at_timestamp },
        processed_at_timestamp: isOver(status) ? created_at_timestamp + 95 + at * 40 : undefined,
        payment_mode: 'local_bank',
        from_bank_name: bank,
        fiat_deposit_details: receivingAccount(money.country, bank),
        money_sent: status !== 'cancelled',
      });
    }
  });
};
