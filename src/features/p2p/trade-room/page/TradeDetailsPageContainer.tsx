/*
 * Hands the ref from the address and from_list from its query to useTrade, whose whole result
 * becomes the view's props.
 */
import { type PageProps, useLocationQuery } from '@/navigation';
import { useTrade } from '../useTrade';
import { TradeDetailsPageView } from './TradeDetailsPageView';

/** The trade that the address names. */
export function TradeDetailsPageContainer({ match }: Pick<PageProps, 'match'>) {
  const { from_list } = useLocationQuery();
  return <TradeDetailsPageView {...useTrade(match.params.ref, from_list)} />;
}
