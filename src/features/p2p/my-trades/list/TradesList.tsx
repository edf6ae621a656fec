import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { CompactList } from './compact/CompactList';
import { tradeTabs } from './records';
import { WideList } from './wide/WideList';

interface TradesListProps {
  tradeStatus?: string;
  /** It stands on a page with other lists: its title leads to the page of all trades, which has tabs and a search. */
  hasLink?: boolean;
}

/** The user's trades of one tab, in the view that the user has. */
export function TradesList({ tradeStatus: wanted, hasLink = false }: TradesListProps) {
  // An address can name anything.
  const tradeStatus = tradeTabs.find(one => one === wanted) ?? 'active';
  const hasNewerView = isPublishedFeature('p2p_my_ads_v2', useCurrentUser());
  if (hasNewerView && !hasLink) return <CompactList tradeStatus={tradeStatus} />;
  return <WideList tradeStatus={tradeStatus} hasLink={hasLink} />;
}
