/*
 * Turns one entry of the built menu into a row, choosing its kind by whether the entry names a
 * page.
 */
import { VTextWrapper } from '@/ui/classic/VTextWrapper';
import type { MenuItem as Item } from '../../menus/records';
import { NavItem } from './NavItem';
import { PageNavItem } from './PageNavItem';
import type { MenuProps } from './record';

/** An entry of the exchange's menu: it closes the menu before it does anything else. */
export function MenuItem({ item, closeMenu }: Pick<MenuProps, 'closeMenu'> & { item: Item }) {
  const { text, text_explanation, mobileWebIcon, isNew, sref, srefPayload, onClick } = item;
  // NavItem spreads textProps after its own bold, so these labels stay bold even when their page
  // is not the open one.
  const row = {
    icon: mobileWebIcon,
    text,
    extra: text_explanation && <VTextWrapper>{text_explanation}</VTextWrapper>,
    isNew,
    textProps: { bold: true },
  };
  const press = () => {
    closeMenu();
    onClick?.();
  };
  // A page row vanishes when its page is not built, while an entry without a string sref always
  // gets its row.
  return typeof sref === 'string' ? (
    <PageNavItem {...row} to={{ type: sref, payload: srefPayload }} onClick={press} />
  ) : (
    <NavItem {...row} onClick={press} />
  );
}
