/*
 * Draws the controls at the right end of the desktop bar from the user's record and the menu
 * passed in. Search, messages and the market are there for everybody. A user adds notices, trades,
 * wallet and their own menus, while a visitor gets the login link if the menu has that entry. The
 * menu decides which entries appear, and this code only picks and groups them.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsUserLoading, useCurrentUser } from '@/core/session';
import { Spin } from '@/ui/kit/Spin';
import type { MenuItem } from '../../menus/records';
import { LoginLink } from '../LoginLink';
import { MarketMenu } from '../market/MarketMenu';
import { exceptFor } from '../menu/exceptFor';
import { LevelTag } from '../menu/tags';
import { ActiveTradesCounter, NotificationDropdown } from '../notifications';
import { SystemMessages } from '../SystemMessages';
import { Dropdown } from './Dropdown';
import { namedIn } from './namedIn';
import { SearchLink } from './SearchLink';
import { WalletDropdown } from './WalletDropdown';

/** The right end of the bar: what waits for the user, what is theirs, and the market that they are in. */
export function AccountControls({ menu }: { menu: MenuItem[] }) {
  // The selector inside the JSX below is a hook as well: it has to stay on the left of its && so
  // that it runs at each render.
  const user = useCurrentUser();
  return (
    <View testID="zorv-header-balance-menu" style={[styles.controls, user ? styles.flush : styles.apart]}>
      <View style={styles.icons}>
        <SearchLink />
        <SystemMessages />
      </View>
      {useSelector(selectIsUserLoading) && <Spin color="white" />}
      {user && <OwnControls name={user.username} menu={menu} />}
      <MarketMenu isSmall={!!user} />
      {!user && namedIn(menu, ['login']).map(({ id }) => <LoginLink key={id} />)}
    </View>
  );
}

/** Entries of the menu that concern who one is. */
const ABOUT_USER = ['profile', 'kyc', 'settings', 'referrals', 'reward-center', 'logout'];

/** The wallet's menu has them. */
const IN_WALLET_MENU = ['root.dashboard.wallets', 'root.dashboard.investments'];

/**
 * Mapping over the dashboard entry means that a menu without one shows neither the wallet nor the
 * dashboard dropdown. The user's own dropdown doesn't depend on it.
 */
const OwnControls = ({ name, menu }: { name: string; menu: MenuItem[] }) => (
  <>
    <NotificationDropdown />
    <ActiveTradesCounter />
    {namedIn(menu, ['dashboard']).map(dashboard => (
      <Fragment key={dashboard.id}>
        <WalletDropdown />
        <Dropdown
          name="dashboard"
          icon="gauge"
          text={String(dashboard.text)}
          items={exceptFor(IN_WALLET_MENU, dashboard).items ?? []}
        />
      </Fragment>
    ))}
    <Dropdown name="user" icon="user" text={name} items={namedIn(menu, ABOUT_USER).map(withLevel)} />
  </>
);

/**
 * Adds the tag to a copy, so the menu's own entry stays as it was.
 */
const withLevel = (item: MenuItem) => (item.name === 'kyc' ? { ...item, text_explanation: <LevelTag /> } : item);

/**
 * The automatic left margin takes up the free width of the row and so pushes the controls to its
 * right end.
 */
const styles = StyleSheet.create({
  controls: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  // Bare drawings: their targets are larger.
  icons: { flexDirection: 'row', alignItems: 'center', gap: 16, marginRight: 4 },
  // Its last word ends where the page does.
  flush: { marginRight: -8 },
  apart: { gap: 8 },
});
