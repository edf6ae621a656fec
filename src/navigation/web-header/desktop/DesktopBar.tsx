import { StyleSheet, View } from 'react-native';
import { useLocationStateParams, useLocationType } from '../../location/hooks';
import type { MenuItem } from '../../menus/records';
import { shownItems } from '../../menus/shownItems';
import { routeOf } from '../../routes';
import { useMenuItems } from '../menu/useMenuItems';
import { AccountControls } from './AccountControls';
import { DesktopMenuItem } from './DesktopMenuItem';
import { Dropdown } from './Dropdown';
import { MoreMenu } from './MoreMenu';
import { namedIn } from './namedIn';
import { useAllAddresses } from './useAllAddresses';

/** These have a place of their own in the bar; the others are in lists. */
const LINKS = ['coin', 'swap', 'gift-card'];
const LISTS = ['trade', 'earn', 'forum'];

/** What stands beside the logo in a wide window: nothing of the exchange is more than two presses away. */
export function DesktopBar() {
  useAllAddresses();
  const menu = shownItems(useMenuItems(), 'desktop');
  const params = useLocationStateParams();
  const page = useLocationType();
  // The addresses of other pages only remember which market was open before.
  const isInArea = page === 'root.landing' || Boolean(routeOf(page)?.modes);
  const links = namedIn(menu, LINKS);
  // Gift cards are part of a coin's market: the entry that says more is the one that is open.
  const isOpen = ({ srefPayload = {} }: MenuItem) =>
    isInArea && Object.entries(srefPayload).every(([name, value]) => params[name] === value);
  const open = links.filter(isOpen).at(-1);
  const lists = namedIn(menu, LISTS);
  const inBar = [...links, ...lists.flatMap(({ items = [] }) => items)];
  return (
    <>
      <View role="navigation" style={styles.places}>
        {links.map(item => (
          <DesktopMenuItem key={item.name} item={item} isActive={item === open} />
        ))}
        {lists.map(({ name = '', text, items = [] }) => {
          // What stands beside a list already needs no second place in it, and a single page no list.
          const [first, ...others] = items.filter(item => !isIn(links, item));
          if (!first) return null;
          return others.length > 0 ? (
            <Dropdown key={name} name={name} text={String(text)} items={[first, ...others]} />
          ) : (
            <DesktopMenuItem key={name} item={first} isActive={isOpen(first)} />
          );
        })}
        <MoreMenu isInBar={({ type: sref, payload: srefPayload }) => isIn(inBar, { sref, srefPayload })} />
      </View>
      <AccountControls menu={menu} />
    </>
  );
}

const isIn = (links: MenuItem[], { sref, srefPayload: { mode, type } = {} }: MenuItem) =>
  links.some(
    ({ srefPayload, ...link }) =>
      link.sref === sref && (sref !== 'root.landing' || (srefPayload?.mode === mode && srefPayload?.type === type)),
  );

const styles = StyleSheet.create({
  places: { flexDirection: 'row', alignItems: 'center' },
});
