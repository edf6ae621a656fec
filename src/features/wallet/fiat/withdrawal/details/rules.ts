import { type Amount, subtract } from '@/core/amounts';
import type { TextKey } from '@/i18n/words';
import type { FiatWithdrawal, FiatWithdrawalStatus } from '../records';
import { isPaidInTrade, isPartThere } from '../standing';

interface Rule {
  /** Where the money is, and what happens next. */
  next: TextKey;
  /** On the way from the wallet to the bank, counted from 0. */
  step: number;
  end?: 'done' | 'stopped';
}

const rules: Record<FiatWithdrawalStatus, Rule> = {
  awaiting_unconfirmed: { next: 'fiat_withdrawal_next_unconfirmed', step: 0 },
  awaiting: { next: 'fiat_withdrawal_next_awaiting', step: 0 },
  processing: { next: 'fiat_withdrawal_next_processing', step: 0 },
  pending: { next: 'fiat_withdrawal_next_pending', step: 1 },
  delivered: { next: 'fiat_withdrawal_next_delivered', step: 2, end: 'done' },
  cancelled: { next: 'fiat_withdrawal_next_cancelled', step: 0, end: 'stopped' },
  error: { next: 'fiat_withdrawal_next_error', step: 1, end: 'stopped' },
};

/** Once a part of it is at the bank: nobody waits for all of it, or sends all of it again. */
const nextOfRest: Partial<Record<FiatWithdrawalStatus, TextKey>> = {
  processing: 'fiat_withdrawal_next_rest_prepared',
  pending: 'fiat_withdrawal_next_rest_pending',
  cancelled: 'fiat_withdrawal_next_partly',
  error: 'fiat_withdrawal_next_rest',
};

/** Servers can learn a status before the app does: where the money is then, is never guessed. */
const unknown: Rule = { next: 'fiat_next_unknown', step: 0 };

export function ruleOf(withdrawal: FiatWithdrawal): Rule {
  if (isPaidInTrade(withdrawal)) return { next: 'fiat_withdrawal_next_trade', step: 1 };
  if (withdrawal.trade_ref && withdrawal.status === 'delivered')
    return { ...rules.delivered, next: 'fiat_withdrawal_next_paid_by_user' }; // not by us, and its owner has seen it
  const rule = rules[withdrawal.status] ?? unknown;
  const next = (isPartThere(withdrawal) && nextOfRest[withdrawal.status]) || rule.next;
  return { ...rule, next };
}

/** What the exchange keeps of it; nothing of money that went back into the wallet, for that is all of it. */
export const feeOf = (withdrawal: FiatWithdrawal) =>
  ruleOf(withdrawal).end === 'stopped' ? undefined : withdrawal.fee;

/** What has not been sent yet: large amounts leave in parts. */
export const restOf = ({ fiat_amount, sub_payments = [] }: FiatWithdrawal) =>
  sub_payments
    .filter(({ status }) => status === 'delivered')
    .reduce<Amount>((rest, { amount }) => subtract(rest, amount), fiat_amount);

export type WithdrawalStep = 'cancel' | 'changeAccount' | 'confirm' | 'openTrade' | 'seeBalance';

/** What the user can do now, in rows; the last of a row is what most come for. */
export function stepsOf(withdrawal: FiatWithdrawal): WithdrawalStep[][] {
  const { status, cancellable, action_confirmation_id } = withdrawal;
  const main: WithdrawalStep[] = [
    ...(cancellable ? (['cancel'] as const) : []),
    ...(isPaidInTrade(withdrawal) ? (['openTrade'] as const) : []),
    ...(action_confirmation_id ? (['confirm'] as const) : []),
    ...(status === 'error' ? (['changeAccount'] as const) : []),
    ...(status === 'delivered' || status === 'cancelled' ? (['seeBalance'] as const) : []),
  ];
  const rows: WithdrawalStep[][] = status === 'awaiting_unconfirmed' ? [['changeAccount'], main] : [main];
  return rows.filter(row => row.length > 0);
}
