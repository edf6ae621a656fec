import { useSelector } from 'react-redux';
import { isTradeTaker } from '../model';
import { hasComeBack, isWaitingToBePicked } from '../now/situation';
import type { TradeWithRole } from '../records';
import { selectIsTermsOfTradeConfirmed } from '../state';
import { isPaying } from './rules';

/**
 * Whether the buyer has not agreed yet to what the seller asks for. Whoever wrote the offer knows its terms, and whoever
 * comes back to say that they have paid agreed to them before.
 */
export function useMustReadTerms(one: TradeWithRole) {
  const hasReadTerms = useSelector(selectIsTermsOfTradeConfirmed(one.trade.ref));
  const hasTerms = isTradeTaker(one) && Boolean(one.trade.offer_data.terms_of_trade);
  return isPaying(one) && !isWaitingToBePicked(one) && !hasComeBack(one) && hasTerms && !hasReadTerms;
}
