import { StyleSheet, View } from 'react-native';
import type { MenuItem } from '../../menus/records';
import { shownItems } from '../../menus/shownItems';
import { useMenuItems } from '../menu/useMenuItems';
import { AccountControls } from './AccountControls';
import { DesktopMenuItem } from './DesktopMenuItem';
import { Dropdown } from './Dropdown';
import { MoreMenu } from './MoreMenu';
import { namedIn } from './namedIn';
import { useEntrySize } from './useEntrySize';

/** These have a place of their own in the bar; the others are in lists. */
const LINKS = ['coin', 'swap', 'gift-card'];
const LISTS = ['trade', 'earn', 'forum'];

/** What stands beside the logo in a wide window: nothing of the exchange is more than two presses away. */
export function DesktopBar() {
  const menu = shownItems(useMenuItems(), 'desktop');
  const size = useEntrySize();
  const links = namedIn(menu, LINKS);
  return (
    <>
      <View role="navigation" style={styles.places}>
        {links.map(item => (
          <DesktopMenuItem key={item.name} item={item} size={size} />
        ))}
        {namedIn(menu, LISTS).map(({ name = '', text, items = [] }) => (
          <List key={name} name={name} text={String(text)} items={items.filter(item => !isIn(links, item))} />
        ))}
        <MoreMenu />
      </View>
      <AccountControls menu={menu} />
    </>
  );
}

/** What stands beside a list already needs no second place in it. */
const List = (props: { name: string; text: string; items: MenuItem[] }) =>
  props.items.length > 0 && <Dropdown {...props} />;

const isIn = (links: MenuItem[], { sref, srefPayload }: MenuItem) =>
  links.some(link => link.sref === sref && link.srefPayload?.mode === srefPayload?.mode);

const styles = StyleSheet.create({
  places: { flexDirection: 'row', alignItems: 'center' },
});
