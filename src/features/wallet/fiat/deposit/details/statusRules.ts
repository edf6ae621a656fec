import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import type { FiatDepositStatus } from '../records';

interface StatusRule {
  title: TextKey;
  /** Where the money is, what happens next, and when it is there. */
  next: TextKey;
  icon?: string;
  /** On the way from paying to the wallet, counted from 0. */
  step: number;
  end?: 'done' | 'stopped';
}

const rules: Record<FiatDepositStatus, StatusRule> = {
  pending: { title: 'initializing_fiat_deposit_title', next: 'fiat_deposit_next_pending', step: 0 },
  ready: { title: 'ready_fiat_deposit_title', next: 'fiat_deposit_next_ready', step: 0 },
  informed: { title: 'verifying_fiat_deposit_title', next: 'fiat_deposit_next_informed', step: 1 },
  verifying: { title: 'verifying_fiat_deposit_title', next: 'fiat_deposit_next_verifying', step: 1 },
  ownership_verifying: { title: 'verifying_fiat_deposit_title', next: 'fiat_deposit_next_ownership', step: 1 },
  locked: { title: 'locked_fiat_deposit_title', next: 'fiat_deposit_next_locked', step: 1 },
  locked_due_to_unverified_ownership: {
    title: 'locked_fiat_deposit_title',
    next: 'fiat_deposit_next_unproven',
    icon: 'lock',
    step: 1,
  },
  processed: {
    title: 'completed_fiat_deposit_title',
    next: 'btc_credited',
    icon: 'checkmark-circle',
    step: 2,
    end: 'done',
  },
  cancelled: {
    title: 'cancelled_fiat_deposit_title',
    next: 'fiat_deposit_next_cancelled',
    icon: 'circle-info',
    step: 0,
    end: 'stopped',
  },
  illegal: {
    title: 'illegal_fiat_deposit_title',
    next: 'fiat_deposit_next_illegal',
    icon: 'circle-info',
    step: 1,
    end: 'stopped',
  },
  refunding: { title: 'refunding_fiat_deposit_title', next: 'fiat_deposit_next_refunding', step: 1, end: 'stopped' },
  refunded: {
    title: 'refunded_fiat_deposit_title',
    next: 'fiat_deposit_next_refunded',
    icon: 'circle-info',
    step: 1,
    end: 'stopped',
  },
  awaiting: { title: 'awaiting_fiat_deposit_title', next: 'fiat_deposit_next_longer', step: 1 },
  reflect_data_pending: { title: 'awaiting_fiat_deposit_title', next: 'fiat_deposit_next_arriving', step: 2 },
};

/** Servers can learn a status before the app does: where the money is then, is never guessed, nor asked for again. */
const unknown: StatusRule = { title: 'fiat_deposit_amount', next: 'fiat_next_unknown', step: 1 };

export const ruleOf = (status: string): StatusRule => rules[status as FiatDepositStatus] ?? unknown;

/** How a deposit stands, in a few words. */
export const getFiatDepositTitle = (status: string, currency: string) =>
  translate(ruleOf(status).title, { currency: toUpperCase(currency) });

export const iconOf = (status: string) => ruleOf(status).icon ?? 'in-progress-circle';

/** As long as it moves on by itself, people want to see how long it takes. */
export const shouldShowProcessingTime = (status?: string) =>
  ['informed', 'ready', 'pending', 'awaiting', 'reflect_data_pending'].includes(status ?? '');
