import type { MenuItem } from '../../menus/records';

/** The entries of these names, in this order. */
export const namedIn = (menu: MenuItem[], names: string[]) =>
  names.flatMap(name => menu.find(item => item.name === name) ?? []);
