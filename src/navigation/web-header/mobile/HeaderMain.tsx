import { View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { classStyle } from '@/ui/base/classStyle';
import { MenuList } from './MenuList';
import { MobileNotifications } from './MobileNotifications';
import type { MenuProps } from './record';

/** The older menu: every entry in one list, below its headings. */
export const HeaderMain = (menu: MenuProps) => (
  <View style={classStyle('zorv-header-menu')}>
    {useIsLoggedIn() && <MobileNotifications closeMenu={menu.closeMenu} />}
    <MenuList {...menu} />
  </View>
);
