import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsUserLoading, useCurrentUser } from '@/core/session';
import { useXlScreen } from '@/ui/kit/config/screens';
import { Spin } from '@/ui/kit/Spin';
import type { MenuItem } from '../../menus/records';
import { LoginLink } from '../LoginLink';
import { MarketMenu } from '../market/MarketMenu';
import { ActiveTradesCounter, NotificationDropdown } from '../notifications';
import { SystemMessages } from '../SystemMessages';
import { Dropdown } from './Dropdown';
import { namedIn } from './namedIn';
import { ReferralProgramLink } from './ReferralProgramLink';
import { WalletDropdown } from './WalletDropdown';

/** The right end of the bar: what waits for the user, what is theirs, and the market that they are in. */
export function AccountControls({ menu }: { menu: MenuItem[] }) {
  const user = useCurrentUser();
  return (
    <View testID="zorv-header-balance-menu" style={styles.controls}>
      <SystemMessages />
      {useSelector(selectIsUserLoading) && <Spin color="white" />}
      {user && <OwnControls name={user.username} menu={menu} />}
      <MarketMenu />
      {!user && namedIn(menu, ['login']).map(({ id }) => <LoginLink key={id} />)}
    </View>
  );
}

/** Entries of the menu that concern who one is. */
const ABOUT_USER = ['profile', 'kyc', 'meshbanking', 'settings', 'referrals', 'reward-center', 'logout'];

function OwnControls({ name, menu }: { name: string; menu: MenuItem[] }) {
  const hasRoom = useXlScreen();
  return (
    <>
      <NotificationDropdown />
      {hasRoom && namedIn(menu, ['referrals']).map(item => <ReferralProgramLink key={item.id} item={item} />)}
      <ActiveTradesCounter />
      <WalletDropdown />
      {namedIn(menu, ['dashboard']).map(({ id, text, items = [] }) => (
        <Dropdown key={id} name="dashboard" text={String(text)} items={items} />
      ))}
      <Dropdown name="user" text={name} items={namedIn(menu, ABOUT_USER)} />
    </>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
});
