import { useCurrentUser } from '@/core/session';
import { AccountEntries } from './AccountEntries';
import { DividerNavItem } from './entries/DividerNavItem';
import { ProfileNavItem } from './entries/ProfileNavItem';
import { LoginNavItem, LogoutNavItem } from './entries/session';
import { LocaleEntries } from './LocaleEntries';
import { OwnMoneyEntries } from './OwnMoneyEntries';
import { ProductEntries } from './ProductEntries';
import type { MenuProps } from './record';

/** First what is one's own, then what the exchange offers. */
export function HeaderMainNext(menu: MenuProps) {
  const { closeMenu } = menu;
  const user = useCurrentUser();
  const hasAccount = user && user.status !== 'suspended';
  return (
    <>
      {user ? <ProfileNavItem onClick={closeMenu} /> : <LoginNavItem onClick={closeMenu} />}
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
