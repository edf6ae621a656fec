/*
 * Shows an account's standing as a label, with text and variant from `standingOf`, or nothing
 * where that gives none.
 */
import { Lozenge } from '@/ui/classic/Lozenge';
import type { P2pBankingClient } from '../records';
import { standingOf } from './standing';

export function AccountStatus({ account }: { account: P2pBankingClient }) {
  const standing = standingOf(account);
  return (
    standing && (
      <Lozenge testID="status" variant={standing.variant}>
        {standing.text}
      </Lozenge>
    )
  );
}
