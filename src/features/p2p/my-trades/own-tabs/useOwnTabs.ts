/*
 * Lists the tabs that can be opened, leaving out pages that aren't built, and returns them with
 * `goTo`, which opens one. `goTo` takes `mode` and `group` from the open page along, so a change
 * of tab keeps both.
 */
import { useCallback, useMemo } from 'react';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt, useRouteLocation } from '@/navigation';

export interface OwnTabItem {
  /** The state that it opens. */
  value: string;
  label: string;
}

export function useOwnTabs() {
  const stateGo = useStateGo();
  const { payload } = useRouteLocation();
  const hasFollowing = useServerEnv('follow_trade_published');
  const tabItems = useMemo(
    () =>
      [
        { value: 'root.dashboard.escrow.trades', label: translate('tab_trades') },
        { value: 'root.dashboard.escrow.offers', label: translate('tab_offers') },
        ...(hasFollowing ? [{ value: 'root.dashboard.escrow.following_trades', label: translate('following') }] : []),
      ].filter(({ value }) => isBuilt(value)),
    [hasFollowing],
  );
  // Taken out of `payload` so that `goTo` depends on these two values and isn't made anew for each
  // new payload object.
  const { mode, group } = payload;
  const goTo = useCallback(
    (type: string, tradeStatus?: string) =>
      // Tabs are one place: the way back leads out of it.
      stateGo({ type, payload: { mode, group, tradeStatus, redirect: true, noScrollTop: true } }),
    [stateGo, mode, group],
  );
  return { tabItems, goTo };
}
