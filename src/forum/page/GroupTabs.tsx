import { useStateGo } from '@/core/app-state';
import { useServerEnv } from '@/core/env';
import { isNativeApp } from '@/platform/target';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import { getCurrentCountryPostGroupAliases } from '../posts';
import { groupItems } from './groupItems';

/** Leads from one group of posts to its neighbours. */
export function GroupTabs({ group }: { group: string }) {
  const stateGo = useStateGo();
  const items = groupItems(
    group,
    // On a phone the way back leads to where the reader came from, and not through every group.
    ({ type, payload }) => stateGo({ type, payload: { ...payload, ...(isNativeApp && { redirect: true }) } }),
    true,
    { forumFendaraEnabled: 'fendara' in getCurrentCountryPostGroupAliases(), locale: useServerEnv('locale') },
    useServerEnv('current_country'),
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
