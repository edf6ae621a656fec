import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/Shared/Shell/${name}`;

/** The phone app around the page is to draw its menu and its tabs anew. */
export const refreshMenuItems = action(type('REFRESH_MENU_ITEMS'));
/** The page is about another coin or area now. */
export const changeMode = action<string>(type('CHANGE_MODE'));
