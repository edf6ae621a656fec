import { useSelector } from 'react-redux';
import { isTradeTaker } from '../model';
import { isWaitingToBePicked, mustNotPay } from '../now/situation';
import type { TradeWithRole } from '../records';
import { selectIsTermsOfTradeConfirmed } from '../state';

/** Whether the buyer has not agreed yet to what the seller asks for. Whoever wrote the offer knows its terms. */
export function useMustReadTerms(one: TradeWithRole) {
  const hasReadTerms = useSelector(selectIsTermsOfTradeConfirmed(one.trade.ref));
  const isPaying =
    one.role === 'buyer' &&
    ['unpaid', 'picked'].includes(one.trade.status) &&
    !isWaitingToBePicked(one) &&
    !mustNotPay(one);
  return isPaying && isTradeTaker(one) && Boolean(one.trade.offer_data.terms_of_trade) && !hasReadTerms;
}
