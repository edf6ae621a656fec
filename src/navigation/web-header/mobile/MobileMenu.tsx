import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { useCloseMenu } from '../HeaderMenu';
import { useMenuItems } from '../menu/useMenuItems';
import { OpenPanel } from '../OpenPanel';
import { HeaderMain } from './HeaderMain';
import { HeaderMainNext } from './HeaderMainNext';

/** Everything that has no room in the header of a narrow window. The operator can go back to the older menu. */
export function MobileMenu() {
  const menu = { menuItems: useMenuItems(), closeMenu: useCloseMenu() };
  const isNewer = useServerEnv('new_website_header_enabled', true);
  return (
    <OpenPanel role="navigation" aria-label={translate('Menu')}>
      {isNewer ? <HeaderMainNext {...menu} /> : <HeaderMain {...menu} />}
    </OpenPanel>
  );
}
