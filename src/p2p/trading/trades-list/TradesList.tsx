import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { CompactList } from './compact/CompactList';
import { WideList } from './wide/WideList';

/** The user's trades of one tab, in the view that the user has. */
export function TradesList({ tradeStatus = 'active' }: { tradeStatus?: string }) {
  const List = isPublishedFeature('p2p_my_ads_v2', useCurrentUser()) ? CompactList : WideList;
  return <List tradeStatus={tradeStatus} />;
}
