/*
 * Puts the newer mobile menu together from groups of rows, depending on who is signed in. The
 * built menuItems go through to the groups that look up categories in them, and closeMenu reaches
 * every group, so that a press can close the menu.
 */
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { AccountEntries } from './AccountEntries';
import { DividerNavItem } from './entries/DividerNavItem';
import { ProfileNavItem } from './entries/ProfileNavItem';
import { LoginNavItem, LogoutNavItem } from './entries/session';
import { LocaleEntries } from './LocaleEntries';
import { OwnMoneyEntries } from './OwnMoneyEntries';
import { PageNavItem } from './PageNavItem';
import { ProductEntries } from './ProductEntries';
import type { MenuProps } from './record';

const search = { type: 'root.globalSearch' };

/** First what is one's own, then what the exchange offers. */
export function HeaderMainNext(menu: MenuProps) {
  const { closeMenu } = menu;
  const user = useCurrentUser();
  // False for a suspended user and undefined for a stranger, and both draw nothing. Somebody
  // suspended thus keeps the profile and logout rows but gets neither the money nor the account
  // entries.
  const hasAccount = user && user.status !== 'suspended';
  return (
    <>
      {user ? <ProfileNavItem onClick={closeMenu} /> : <LoginNavItem onClick={closeMenu} />}
      <PageNavItem icon="search" text={translate('search')} to={search} onClick={closeMenu} />
      {hasAccount && <OwnMoneyEntries {...menu} />}
      <DividerNavItem />
      <ProductEntries {...menu} />
      <DividerNavItem />
      {hasAccount && <AccountEntries {...menu} />}
      <LocaleEntries closeMenu={closeMenu} />
      {user && <LogoutNavItem onClick={closeMenu} />}
    </>
  );
}
