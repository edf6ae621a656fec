/*
 * Draws the tabs for the current route and turns a chosen tab's value back into its route. Nothing
 * is stored here: the address decides which tab is selected, so a choice shows only once the route
 * has changed.
 */
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useRouteLocation } from '@/navigation';
import { Tabs } from '@/ui/classic/Tabs';
import { dashboardTabs, selectedTab } from './dashboardTabs';

export function TabBar() {
  const stateGo = useStateGo();
  const { type, payload } = useRouteLocation();
  const { mode, tradeStatus, group } = payload as Record<string, string | undefined>;
  const tabs = dashboardTabs(mode, useServerEnv('follow_trade_published'));
  return (
    <Tabs
      items={tabs}
      value={selectedTab(tabs, type, tradeStatus)}
      onChange={value => {
        const chosen = tabs.find(tab => tab.value === value);
        // Tabs are one place: the way back leads out of it.
        const stays = { group, redirect: true, noScrollTop: true };
        // The tab's own mode and tradeStatus stay, as the added keys have other names.
        if (chosen) stateGo({ ...chosen.to, payload: { ...chosen.to.payload, ...stays } });
      }}
    />
  );
}
