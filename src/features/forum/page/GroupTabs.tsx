import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import type { RouteAction } from '@/core/location/records';
import { isNativeApp } from '@/platform/target';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import { getCurrentCountryPostGroupAliases } from '../posts';
import { groupItems } from './groupItems';

/** Leads from one group of posts to its neighbours, and from the start page to every group. */
export function GroupTabs({ group }: { group: string }) {
  const stateGo = useStateGo();
  const locale = useServerEnv('locale');
  const country = useServerEnv('current_country');
  const isStart = group === 'all';
  // On a phone the way back leads to where the reader came from, and not through every group.
  const select = ({ type, payload }: RouteAction) =>
    stateGo({ type, payload: { ...payload, ...(isNativeApp && !isStart && { redirect: true }) } });
  const options = { forumFendaraEnabled: 'fendara' in getCurrentCountryPostGroupAliases(), locale };
  const items = (isStart ? ['news', 'discussion'] : [group]).flatMap(one =>
    groupItems(one, select, true, options, country),
  );
  if (items.length === 0) return null;
  return (
    <UnderlineTab
      hasBorder
      layout="flex-start"
      tabs={items.map(({ label, value }) => ({ name: label, testID: `group-${value}` }))}
      currentTab={items.findIndex(({ value }) => value === group)}
      onChangeTab={index => items[index]?.onClick()}
    />
  );
}
