/*
 * Keeps lending records in one growing list, each stored beside its owner. Callers get the stored
 * objects themselves, not copies, so what `change` writes into a record shows in later reads.
 */
import type { LendingTransaction } from '@/features/invest/lending/records';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';

/**
 * The first record is LEND4107 and the second LEND4108. Nothing is removed from the list, so its
 * length never gives the same number twice.
 */
const FIRST_NUMBER = 4107;

type Facts = Pick<LendingTransaction, 'request_type' | 'currency' | 'amount'> & Partial<LendingTransaction>;

/** Everything that was asked of the pool, by person. */
export const lendingRequests = service(({ clock }) => {
  const all: { owner: SandboxUser; record: LendingTransaction }[] = [];
  const timeOf = (seconds = clock.seconds()) => new Date(seconds * 1000).toISOString();

  return {
    /** Newest first. */
    of: (user: SandboxUser) => all.flatMap(({ owner, record }) => (owner === user ? [record] : [])).reverse(),
    own(user: SandboxUser, ref: string) {
      const found = all.find(({ owner, record }) => owner === user && record.ref === ref);
      if (!found) missing("We couldn't find this request.", 'Không tìm thấy yêu cầu này.');
      return found.record;
    },
    add(owner: SandboxUser, facts: Facts, at?: number): LendingTransaction {
      const time = timeOf(at);
      // `facts` is spread last and wins over the defaults: a liquidation arrives with status
      // 'processed' and keeps it.
      const record: LendingTransaction = {
        ref: `LEND${FIRST_NUMBER + all.length}`,
        status: 'pending',
        processed_amount: '0',
        borrow_fee: '0',
        liquidation_info: null,
        ...{ created_at: time, updated_at: time, timestamp: time },
        ...facts,
      };
      all.push({ owner, record });
      return record;
    },
    // `facts` also comes after the new `updated_at`, so a caller can set that time itself.
    change: (record: LendingTransaction, facts: Partial<LendingTransaction>) =>
      void Object.assign(record, { updated_at: timeOf() }, facts),
  };
});
