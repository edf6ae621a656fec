/*
 * Draws the two session buttons as links to routes; neither logs anybody in or out by itself. The
 * menu's onClick goes into usePageLink, so it belongs to the link's press and needs no handler
 * here.
 */
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { NavItemFrame } from '../NavItemFrame';
import type { EntryProps } from './record';

/**
 * Both targets stand outside the components, so each draw hands usePageLink the same object.
 */
const login = { type: 'root.login' };
const logout = { type: 'root.logout' };

/** The way in. */
export const LoginNavItem = ({ onClick }: EntryProps) => (
  <NavItemFrame>
    <VButton block size="md" variant="primary" onClick={usePageLink(login, onClick).onPress}>
      {translate('login_or_register')}
    </VButton>
  </NavItemFrame>
);

/** The way out. */
export const LogoutNavItem = ({ onClick }: EntryProps) => (
  <NavItemFrame>
    <VButton block size="md" variant="gray-lighter" onClick={usePageLink(logout, onClick).onPress}>
      {translate('header_logout')}
    </VButton>
  </NavItemFrame>
);
