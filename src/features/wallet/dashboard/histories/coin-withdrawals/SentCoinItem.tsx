/*
 * Lays out a history row for a withdrawal or a gift alike: the caller gives title and time, the
 * record gives amount, status and the details page to open. The steps are drawn only while
 * isCancellable accepts the record, so a changed record can take them away.
 */
import type { ReactNode } from 'react';
import { isCancellable, type SentCoin, SentCoinStatus } from '../../../coin/withdrawal/standing';
import { HistoryRow } from '../history-list/HistoryRow';
import { NextSteps } from './NextSteps';

interface Props {
  sent: SentCoin;
  title: string;
  time?: ReactNode;
  onCancel(): void;
  onConfirm(): void;
}

/** What withdrawals and gifts have in common. */
export const SentCoinItem = ({ sent, title, time, onCancel, onConfirm }: Props) => (
  <HistoryRow
    title={title}
    createdAt={sent.created_at_timestamp}
    time={time}
    amount={sent.coin_amount}
    currency={sent.coin_currency}
    status={<SentCoinStatus sent={sent} />}
    page={{
      type: 'root.withdrawalCoinDetails',
      payload: { id: sent.id, mode: 'home' },
      query: { withdrawalType: sent.withdrawal_type },
    }}
  >
    {isCancellable(sent) && <NextSteps {...{ sent, onCancel, onConfirm }} />}
  </HistoryRow>
);
