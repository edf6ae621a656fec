/*
 * Draws a tab for each pool group and goes to that group's address when one is pressed. No choice
 * is kept here: the marked tab is the `group` that comes from the parent.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { Tabs } from '@/ui/classic/Tabs';
import { POOL_GROUPS, type PoolGroup } from './groups';

/**
 * The record type demands a name for each group, so a new one in POOL_GROUPS will not compile
 * without its title.
 */
export const groupNames: Record<PoolGroup, TextKey> = {
  'pool-list': 'all_pools',
  'amm-position-create': 'add_liquidity',
  'amm-position-history': 'my_positions',
};

export function PoolTabs({ group }: { group: PoolGroup }) {
  const stateGo = useStateGo();
  return (
    <Tabs
      testID="pool-tabs"
      items={POOL_GROUPS.map(value => ({ value, text: translate(groupNames[value]) }))}
      value={group}
      onChange={poolGroup => stateGo({ type: 'root.pool', payload: { mode: 'pool', poolGroup } })}
    />
  );
}
