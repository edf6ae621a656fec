import { useStateGo } from '@/core/location';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import { type FiatAgencyGroup, groupsFor } from './groups';

interface FiatAgencyGroupTabsProps {
  group: FiatAgencyGroup;
  isSignedIn: boolean;
}

export function FiatAgencyGroupTabs({ group, isSignedIn }: FiatAgencyGroupTabsProps) {
  const stateGo = useStateGo();
  const groups = groupsFor(isSignedIn);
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
