import { useIsLoggedIn } from '@/core/session';
import { MenuList } from './MenuList';
import { MobileNotifications } from './MobileNotifications';
import type { MenuProps } from './record';

/** The older menu: every entry in one list, below its headings. */
export const HeaderMain = (menu: MenuProps) => (
  <>
    {useIsLoggedIn() && <MobileNotifications closeMenu={menu.closeMenu} />}
    <MenuList {...menu} />
  </>
);
