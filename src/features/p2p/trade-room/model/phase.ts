import { type Amount, multiply } from '@/core/amounts/decimals';
import { getServerEnvFromStore } from '@/core/env/read';
import type { TradeStatus } from '../records';
import { getTradePhaseByTradeStatus, type TradePhase } from './status';

/**
 * The phase in the lists of a trade's own blocks. Other than on the trade page, a trade that the buyer accepts or gives
 * up has none here.
 */
export const tradePhase = (status?: string): TradePhase =>
  status === 'picked' || status === 'unpicked' ? '' : getTradePhaseByTradeStatus(status as TradeStatus);

const phaseIcons: Record<TradePhase, string> = {
  awaiting: 'hourglass',
  awaiting_fiat: 'hourglass',
  cancelled: 'cancel',
  released: 'ok',
  locked: 'lock',
  '': '',
};
export const tradeIcon = (status?: string) => phaseIcons[tradePhase(status)];

export const emoFromScore = (score?: string | null) => (score ? `emo-${score}-active` : 'emo-sleep');

/** The colour of how a withdrawal stands, by the names of the component layer. */
export function fiatWithdrawalStatusClass(status?: string): 'success' | 'danger' | 'warning' | '' {
  if (status === 'delivered') return 'success';
  if (status === 'cancelled') return '';
  return status === 'error' ? 'danger' : 'warning';
}

/** Whether people of this country pay by a transfer of their own. */
export const manualPayment = () => getServerEnvFromStore('fiat_payment_method')?.manual ?? false;

/** A deposit of a trade counts as arrived when more than half of the amount is there. */
export const hasAvailableBalance = (account: { available_balance: Amount } | undefined, amount: Amount) =>
  !!account && Number(account.available_balance) > multiply(0.5, amount);
