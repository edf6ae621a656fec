/*
 * Shows the missions of one status under a row of tabs, or of chips on narrower screens. The
 * parent passes the open status, the lists of every tab and the load action. Choosing a tab runs
 * the item's onClick, and the new status comes back through props.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { useOpenPage } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Tabs } from '@/ui/classic/Tabs';
import { Chips } from '@/ui/kit/Chips';
import { useLgScreen } from '@/ui/kit/config/screens';
import { MissionsList } from './MissionsList';
import type { MissionListActions, MissionLists, Tab } from './missionLists';
import { tabItems } from './tabItems';

interface Props {
  /** The page that shows them. */
  type: string;
  /**
   * Must be a key of lists; tabOf turns the text of an address into one.
   */
  status: Tab;
  lists: MissionLists;
  load: MissionListActions['load'];
  isRequester?: boolean;
}

/** Missions by how they stand. */
export function MissionTabs({ type, status, lists, load, isRequester = false }: Props) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const page = useOpenPage();
  // The status comes last in the payload, so a load is filed under the tab that is open.
  const onLoad = (wanted: { page?: number }) => void dispatch(load({ ...wanted, status }));
  // On the phone the list waits below the mission that was opened from it, and that one may have moved on.
  const isInFront = useContext(FocusedContext);
  // Coming to the front reloads the page that is open now; going behind another page changes
  // isInFront too, but loads nothing.
  useUpdate(() => {
    if (isInFront) onLoad({ page });
  }, [isInFront]);
  const isWide = useLgScreen();
  // Tabs and chips share these items, so both lead to the same places. The key on MissionsList
  // gives each status a fresh list component.
  const items = tabItems(stateGo, type);
  return (
    <View style={styles.tabs}>
      {isWide ? (
        <Tabs items={items} value={status} />
      ) : (
        <Chips
          items={items.map(({ value, text, testID }) => ({ value, testID, label: text }))}
          value={status}
          onChange={chosen => items.find(({ value }) => value === chosen)?.onClick()}
        />
      )}
      <MissionsList key={status} {...lists[status]} isRequester={isRequester} onLoad={onLoad} />
    </View>
  );
}

const styles = StyleSheet.create({ tabs: { gap: 16 } });
