import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { HeaderMenu } from '../HeaderMenu';
import { type MoreMenuItem, useMoreMenuItems } from '../menu/useMoreMenuItems';
import { MenuPanel } from './MenuPanel';
import { MenuRow } from './MenuRow';

/** Everything that has no room of its own in the bar, in two columns. */
export function MoreMenu() {
  const { leftItems, rightItems } = useMoreMenuItems();
  const columns = [leftItems, rightItems].map(items => items.filter(({ visible }) => visible !== false));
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
      <Icon name="menu-more" size={24} color="white" />
      <Icon name="down-dir" size={14} color="white" />
    </HeaderMenu>
  );
}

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
