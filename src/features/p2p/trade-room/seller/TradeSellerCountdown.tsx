/*
 * Tells the seller what is being waited for and runs a counter to the next deadline. The label
 * comes from the trade's situation first and its bare status after that, unless useCoinToSend
 * reports the coin as covered, which puts a general label in its place. A dispute keeps its label
 * but hides the timer and turns the background red.
 */
import { isFiatToken } from '@/core/amounts';
import { translate } from '@/i18n';
import { startTimeFor } from '@/ui/shared/CountTimer';
import { ProcessingCounter } from '@/ui/shared/ProcessingCounter';
import { isDepositClosed, lacksMoneyToSell } from '../model';
import { isUncertain, isWaitingToBePicked, nextDeadline, waitsForBank } from '../now/situation';
import { useCoinToSend } from '../now/useCoinToSend';
import type { TradeWithRole } from '../records';

/**
 * The first match wins, so the order matters: an awaiting trade whose seller lacks the money must
 * be caught before the plain awaiting line, or it would ask for a deposit.
 */
function labelOf(one: TradeWithRole) {
  const { status, coin_currency, taker_side } = one.trade;
  if (isWaitingToBePicked(one)) return translate('trade_buyer_time_to_accept');
  if (status === 'awaiting_fiat') return translate('trade_buyer_time_to_add_money');
  if (isDepositClosed(one) || isUncertain(one)) return translate('time_remaining');
  if (lacksMoneyToSell(one)) return translate('trade_time_add_money');
  if (status === 'awaiting') return translate('trade_deposit_seller_message');
  if (status === 'unpaid' || status === 'picked') {
    // Both parts must hold: a fiat token sold by the maker gets the ordinary label.
    const isWithdrawal = isFiatToken(coin_currency) && taker_side === 'sell';
    return translate(isWithdrawal ? 'trade_receiving_time_left_fiat_token' : 'trade_receiving_time_left');
  }
  if (status === 'paid') return translate(waitsForBank(one) ? 'trade_time_own_bank_reports' : 'trade_confirm_in_time');
  return status === 'disputed' ? translate('trade_disputed_seller_title_message') : undefined;
}

/** What the seller waits for, and how long. */
export function TradeSellerCountdown({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade } = tradeWithRole;
  const isDisputed = trade.status === 'disputed';
  // Also serves as the counter's key, so a changed deadline mounts a fresh counter; without one,
  // the present moment is used.
  const deadline = nextDeadline(tradeWithRole);
  const { isCovered } = useCoinToSend(tradeWithRole);
  return (
    <ProcessingCounter
      key={deadline}
      label={isCovered ? translate('time_remaining') : labelOf(tradeWithRole)}
      isCountDown
      timer={startTimeFor(deadline ?? Date.now())}
      showTimer={!isDisputed}
      backgroundColor={isDisputed ? 'red100' : 'yellow100'}
    />
  );
}
