import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { OwnTabs, useOwnTabs } from './own-tabs';

/** The way back to one's trades, where the list of trades has the same tabs. */
export function NewerTabs({ current }: { current: string }) {
  const { tabItems, goTo } = useOwnTabs();
  if (!isPublishedFeature('p2p_my_ads_v2', useCurrentUser())) return null;
  return <OwnTabs tabItems={tabItems} currentTab={current} onTabChange={goTo} />;
}
