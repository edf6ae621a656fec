/*
 * Gives the operator two actions on the deposit book: one moves a deposit to a status, the other
 * sets what the next transfer will be. Both get their fields as text. An id or a kind of transfer
 * that matches nothing is refused before the book changes.
 */
import type { FiatDepositStatus } from '@/wallet/fiat/deposit/records';
import { Refusal, type SandboxFeature } from '../core/sandbox';
import { TRANSFERS, type Transfer } from './deposits/course';
import { depositBook } from './deposits/depositBook';

/** What the operator can do to money on its way. An empty id is the last one. */
export const fiatSwitches: SandboxFeature = sandbox => {
  const deposits = depositBook(sandbox);
  sandbox.operator.add(
    {
      name: 'fiat-status',
      group: 'Wallets',
      label: 'Move a deposit of money to a status',
      fields: { id: '', status: 'processed' },
      run({ id, status }) {
        // With an empty id the first deposit in the list matches at once; otherwise the text is
        // compared as a number.
        const deposit = deposits.all().find(({ record }) => !id || record.id === Number(id));
        if (!deposit) throw new Refusal(404, `There is no deposit "${id}"`);
        deposits.move(deposit, status as FiatDepositStatus);
        return { id: deposit.record.id, status };
      },
    },
    {
      name: 'next-transfer',
      group: 'Wallets',
      label: `What the bank gets of the next payment: ${TRANSFERS.join(', ')}`,
      fields: { transfer: 'too little' },
      run({ transfer }) {
        if (!TRANSFERS.includes(transfer as Transfer)) throw new Refusal(422, `"${transfer}" is none of these`);
        deposits.setNextTransfer(transfer as Transfer);
      },
    },
  );
};
