import { useSelector } from 'react-redux';
import { isTradeTaker } from '../model';
import { isWaitingToBePicked } from '../now/situation';
import type { TradeWithRole } from '../records';
import { selectIsTermsOfTradeConfirmed } from '../state';
import { isAskedToPay } from './rules';

/**
 * Whether the buyer has not agreed yet to what the seller asks for. Whoever wrote the offer knows its terms. Whoever may
 * have paid saw them before, maybe on another device: first of all they must not pay again.
 */
export function useMustReadTerms(one: TradeWithRole) {
  const hasReadTerms = useSelector(selectIsTermsOfTradeConfirmed(one.trade.ref));
  const hasTerms = isTradeTaker(one) && Boolean(one.trade.offer_data.terms_of_trade);
  return isAskedToPay(one) && !isWaitingToBePicked(one) && hasTerms && !hasReadTerms;
}
