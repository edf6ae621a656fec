/*
 * Shows the terms of the trade's offer and records the agreement in the store. It moves nowhere by
 * itself: the next step appears when whoever renders it asks useMustReadTerms again.
 */
import { useDispatch } from 'react-redux';
import { setIsTermsOfTradeConfirmed } from '../actions';
import type { TradeWithRole } from '../records';
import { TermsOfTrade } from './TermsOfTrade';

interface Props {
  tradeWithRole: TradeWithRole;
  isDocked?: boolean;
}

/** What a buyer agrees to before they learn where to pay. */
export function TermsStep({ tradeWithRole, isDocked }: Props) {
  const dispatch = useDispatch();
  return (
    <TermsOfTrade
      isDocked={isDocked}
      termsOfTrade={tradeWithRole.trade.offer_data.terms_of_trade}
      onConfirm={() => dispatch(setIsTermsOfTradeConfirmed(true))}
    />
  );
}
