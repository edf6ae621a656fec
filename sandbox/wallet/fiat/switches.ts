/*
 * Lets the operator step into fiat payments: put a deposit or withdrawal into a chosen status, or
 * decide what the bank gets of the next transfer. Both actions check the typed word against a
 * list, then act on the same books that the users' requests work with.
 */
import type { FiatDepositStatus } from '@/features/wallet/fiat/deposit/records';
import type { FiatWithdrawalStatus } from '@/features/wallet/fiat/withdrawal/records';
import { missing, refuse } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { TRANSFERS, type Transfer } from './deposits/course';
import { depositBook } from './deposits/depositBook';
import { withdrawalBook } from './withdrawals/withdrawalBook';

const depositStatuses: FiatDepositStatus[] = [
  'pending',
  'ready',
  'informed',
  'verifying',
  'ownership_verifying',
  'locked',
  'locked_due_to_unverified_ownership',
  'processed',
  'cancelled',
  'illegal',
  'refunding',
  'refunded',
  'awaiting',
  'reflect_data_pending',
];
const withdrawalStatuses: FiatWithdrawalStatus[] = [
  'awaiting_unconfirmed',
  'awaiting',
  'processing',
  'pending',
  'delivered',
  'cancelled',
  'error',
];

/**
 * Returns the entry from the list, which gives the typed text its narrow type. No match, or no
 * text, is refused with the possible words.
 */
function statusIn<Status extends string>(statuses: Status[], wanted = '') {
  const status = statuses.find(one => one === wanted);
  if (!status) refuse(`It can be ${statuses.join(', ')}`);
  return status;
}

/** What the operator can do to money on its way. An empty id is the last one. */
export const fiatSwitches: SandboxFeature = sandbox => {
  const deposits = depositBook(sandbox);
  const withdrawals = withdrawalBook(sandbox);
  // Without an id it accepts any payment whose owner isn't played, so find takes the first of
  // these. That is the latest one only because the books list the newest first.
  const isWanted =
    (id?: string) =>
    ({ owner, record }: { owner: SandboxUser; record: { id: number } }) =>
      id ? record.id === Number(id) : !owner.played;

  sandbox.operator.add(
    {
      name: 'fiat-status',
      group: 'Wallets',
      label: 'Move a deposit or withdrawal of money to a status, where it stays',
      fields: { id: '', status: 'processed' },
      run({ id, status }) {
        const deposit = deposits.all().find(isWanted(id));
        const withdrawal = withdrawals.all().find(isWanted(id));
        // Deposits and withdrawals share one count, so the higher number is the later payment: of
        // deposit 7 and withdrawal 9, the withdrawal moves. Without a deposit, 0 lets any
        // withdrawal win. The status is checked against the list of the kind that was found.
        if (withdrawal && withdrawal.record.id > (deposit?.record.id ?? 0))
          withdrawals.move(withdrawal, statusIn(withdrawalStatuses, status));
        else if (deposit) deposits.move(deposit, statusIn(depositStatuses, status));
        else missing(`There is no deposit and no withdrawal "${id}"`);
      },
    },
    {
      name: 'next-transfer',
      group: 'Wallets',
      label: `What the bank gets of the next payment: ${TRANSFERS.join(', ')}`,
      fields: { transfer: 'too little' },
      run({ transfer }) {
        // The cast below is sound only after this check, as the operator can type anything.
        if (!TRANSFERS.includes(transfer as Transfer)) refuse(`"${transfer}" is none of these`);
        deposits.setNextTransfer(transfer as Transfer);
      },
    },
  );
};
