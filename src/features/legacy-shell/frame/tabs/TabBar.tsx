/*
 * Draws the bar of main tabs with a fixed menu tab at its end, and below it a strip that opens the
 * sheet of all entries. Tabs and the active page come from the store, and a press only dispatches.
 * Whether the sheet is open is local state, set by a swipe up or a press on the strip, and cleared
 * by the sheet's onClose.
 */
import { useMemo, useState } from 'react';
import { PanResponder, Pressable, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getSrefPayload } from '@/core/location/stateReference';
import type { TabBarItem } from '@/navigation/menus/records';
import { gotoPage, openMenu } from '../../core/actions';
import { TAB_BAR_BG_COLOR } from '../../core/constants';
import { useMainColor } from '../../core/hooks';
import { isSamePage, wholeReference } from '../../core/pageReferences';
import type { StateReference } from '../../core/records';
import { SvgIcon } from '../../core/SvgIcon';
import { selectBottomTabActiveSref, selectTabBarItems, selectWebViewState } from '../../core/selectors';
import { SwipeUpMenu } from './SwipeUpMenu';

const WHITE_TAIL_H = 30;
const COLOR = '#5A5366';
/** So far a finger has to move. */
const SWIPE = 20;

/**
 * Null stays null, so getSrefPayload is called only with a real reference.
 */
const typeOf = (reference: StateReference | null) => reference && getSrefPayload(reference).type;

/** The main places of the exchange, and the way to the side menu. All others come up from its lower end. */
export function TabBar() {
  const dispatch = useDispatch();
  const tabBarItems = useSelector(selectTabBarItems) ?? [];
  const bottomTabActiveSref = useSelector(selectBottomTabActiveSref);
  const { activeSref, serverEnv } = useSelector(selectWebViewState);
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Made once. Its handlers use only setSheetOpen, which React keeps the same between renders, so
  // the empty dependency list leaves nothing out of date.
  const swipe = useMemo(
    () =>
      PanResponder.create({
        // Upward movement makes dy negative: at -21 the bar takes the touch over, at -20 or on the
        // way down it does not. Shorter movements are left to the tabs, which can still be
        // pressed.
        onMoveShouldSetPanResponder: (_, { dy }) => dy < -SWIPE,
        // Opens the sheet as soon as the touch is taken over, without waiting for the finger to
        // lift.
        onPanResponderGrant: () => setSheetOpen(true),
      }),
    [],
  );
  // Without the server's flag, or as long as serverEnv is missing, the menu tab stands alone.
  const tabs = serverEnv?.new_home_page_published ? tabBarItems : [];
  // Both halves are needed: the first ties the tab to one whole reference, the second checks that
  // the active page still has the tab's type. With the first alone, a tab would stay lit after the
  // page had moved on.
  const isActive = (item: TabBarItem) =>
    // The page may have gone elsewhere by itself since.
    isSamePage(bottomTabActiveSref, wholeReference(item)) && typeOf(activeSref) === item.sref;
  return (
    <View {...swipe.panHandlers} style={styles.bar}>
      <View role="navigation" style={styles.row}>
        {tabs.map(item => (
          <Tab
            key={item.name}
            icon={item.icon}
            label={item.text}
            isActive={isActive(item)}
            onPress={() => dispatch(gotoPage(String(wholeReference(item))))}
          />
        ))}
        <Tab icon="menu" label="Menu" onPress={() => dispatch(openMenu())} />
      </View>
      <Pressable aria-hidden onPress={() => setSheetOpen(true)} style={styles.tail}>
        <View style={styles.handle} />
      </Pressable>
      {isSheetOpen && <SwipeUpMenu onClose={() => setSheetOpen(false)} />}
    </View>
  );
}

interface TabProps {
  icon: string;
  label: string;
  /**
   * Left out for the menu tab, which therefore is not marked as active.
   */
  isActive?: boolean;
  onPress: () => void;
}

function Tab({ icon, label, isActive = false, onPress }: TabProps) {
  const mainColor = useMainColor();
  return (
    <Pressable role="button" aria-selected={isActive} onPress={onPress} style={styles.tab}>
      <SvgIcon name={icon} width={20} height={20} color={isActive ? mainColor : COLOR} />
      <Text numberOfLines={1} style={[styles.label, isActive && styles.active]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: TAB_BAR_BG_COLOR },
  row: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 48, paddingTop: 8, alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: { fontSize: 11, lineHeight: 14, color: COLOR },
  active: { fontWeight: '600', color: '#1D1627' },
  tail: { height: WHITE_TAIL_H, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: '#C9C4D1' },
});
