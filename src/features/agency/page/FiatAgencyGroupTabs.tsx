/*
 * Shows the groups open to the current user as tabs and turns a press into a navigation to that
 * group's address.
 */
import { useStateGo } from '@/core/location';
import type { CurrentUserRecord } from '@/core/session/records';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import { type FiatAgencyGroup, groupsFor } from './groups';

interface FiatAgencyGroupTabsProps {
  group: FiatAgencyGroup;
  currentUser?: CurrentUserRecord;
}

export function FiatAgencyGroupTabs({ group, currentUser }: FiatAgencyGroupTabsProps) {
  const stateGo = useStateGo();
  // One list serves both directions, position of the group and group at a position. Signed out it
  // holds one entry, so income gives -1.
  const groups = groupsFor(currentUser);
  return (
    <UnderlineTab
      layout="flex-start"
      tabSpacing={24}
      hasBorder
      tabs={groups}
      currentTab={groups.findIndex(one => one.group === group)}
      onChangeTab={index =>
        // Tabs are one place: the way back leads out of it.
        stateGo({
          type: 'root.fiatAgency',
          payload: { fiatAgencyGroup: groups[index]?.group, redirect: true, noScrollTop: true },
        })
      }
    />
  );
}
