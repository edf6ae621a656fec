/*
 * Collects the pages that the bar doesn't show already and offers them behind one button. The
 * caller decides through `isInBar` what counts as shown, so the bar and this menu can't both list
 * such a page. What is left keeps its left or right column.
 */
import { StyleSheet, View } from 'react-native';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { HeaderMenu } from '../HeaderMenu';
import { type MoreMenuItem, useMoreMenuItems } from '../menu/useMoreMenuItems';
import { MenuPanel } from './MenuPanel';
import { MenuRow } from './MenuRow';
import { ToggleText } from './ToggleText';

/** Everything that has no place of its own in the bar, in two columns. */
export function MoreMenu({ isInBar }: { isInBar: (page: RouteAction) => boolean }) {
  const { leftItems, rightItems } = useMoreMenuItems();
  // Only an explicit `false` hides an entry; one without `visible` stays.
  const columns = [leftItems, rightItems].map(items =>
    items.filter(({ visible, stateGo }) => visible !== false && !isInBar(stateGo)),
  );
  // Without entries there is no button either, so nobody opens an empty panel.
  if (!columns.flat().length) return null;
  const label = translate('menu_more');
  return (
    <HeaderMenu
      testID="more-dropdown-toggle"
      accessibilityLabel={label}
      align="left"
      panel={
        <MenuPanel label={label} style={styles.columns}>
          {columns.map((items, at) => (
            <Column key={at} items={items} />
          ))}
        </MenuPanel>
      }
    >
      <ToggleText icon="menu-more">{label}</ToggleText>
    </HeaderMenu>
  );
}

/**
 * An empty list gives `false`, which React doesn't draw, so the column's minimum width takes no
 * room.
 */
const Column = ({ items }: { items: MoreMenuItem[] }) =>
  items.length > 0 && (
    <View style={styles.column}>
      {items.map(({ name, stateGo, ...item }) => (
        <MenuRow key={name} to={stateGo} {...item} />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { minWidth: 180 },
});
