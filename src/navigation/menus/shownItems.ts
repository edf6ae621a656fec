import { isBuilt } from '../router/pages';
import type { MenuItem, MenuTarget } from './records';

/** Pages that are not built have no entry. Whatever acts by itself has one. */
export const leadsSomewhere = ({ sref, srefPayload, onClick }: MenuItem) =>
  typeof sref === 'string' ? isBuilt(sref, srefPayload) : sref !== undefined || onClick !== undefined;

/** What a menu draws in this place: no headings with nothing below them, and no entries that lead nowhere. */
export function shownItems(menu: MenuItem[], target: MenuTarget): MenuItem[] {
  const shown = menu
    .filter(({ excludes }) => !excludes?.includes(target))
    .map(item => (item.items ? { ...item, items: item.items.filter(leadsSomewhere) } : item))
    .filter(item => (item.isCategory ? item.items?.length !== 0 : leadsSomewhere(item)));
  return shown.filter((item, at) => !item.isCategory || item.items || !(shown[at + 1]?.isCategory ?? true));
}
