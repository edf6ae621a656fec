/*
 * Draws a list of page links, as PhoneMenu and OwnPages use it. The list asks once how to tell an
 * open page, and each link then gets its own answer as a flag that sets colour, weight and
 * aria-current.
 */
import { StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { Surface } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { MenuEntry } from './areas';
import { useIsOpen } from './useIsOpen';

/** Pages in a menu of the header, the open one marked. */
export function MenuLinks({ entries }: { entries: MenuEntry[] }) {
  // The hook returns a function, so it can be asked for each entry without calling a hook in the
  // loop. The text is also the key, so no two entries of a list may share one.
  const isOpen = useIsOpen();
  return entries.map(entry => <MenuLink key={entry.text} {...entry} isOpen={isOpen(entry)} />);
}

/**
 * A component of its own because usePageLink is a hook, and a list may change its length between
 * renders.
 */
const MenuLink = ({ text, to, icon, isOpen }: MenuEntry & { isOpen: boolean }) => (
  <Surface
    {...usePageLink(to)}
    aria-current={isOpen ? 'page' : undefined}
    hoverColor={COLORS.violettwo50}
    style={styles.row}
  >
    <Icon name={icon} size={20} color={isOpen ? 'primaryA' : 'text500'} />
    <VText bold={isOpen} color={isOpen ? 'primaryA' : 'text800'}>
      {text}
    </VText>
  </Surface>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 16 },
});
