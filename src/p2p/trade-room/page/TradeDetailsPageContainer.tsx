/*
 * Takes the trade's reference from the path and `from_list` from the query, loads the trade with
 * them and hands the result to the view.
 */
import { type PageProps, useLocationQuery } from '@/navigation';
import { useTrade } from '../useTrade';
import { TradeDetailsPageView } from './TradeDetailsPageView';

/** The trade that the address names. */
export function TradeDetailsPageContainer({ match }: PageProps) {
  const { from_list } = useLocationQuery();
  return <TradeDetailsPageView {...useTrade(match.params.ref, from_list)} />;
}
