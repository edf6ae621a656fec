import type { MenuItem } from '../../menus/records';

export interface MenuProps {
  menuItems: MenuItem[];
  /** Gives the focus back to the menu's button too. */
  closeMenu: () => void;
}
