/*
 * Draws the bar at the top and decides from the user, the screen width and the built routes which
 * controls it holds. Wide screens get the areas, the market and the user's menu side by side;
 * others get one menu button with a panel of its own. Counts come from the store, links go through
 * `usePageLink`, and each panel is opened and closed by `HeaderMenu`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { selectPendingNotificationCount } from '@/core/notifications/slice';
import { selectActiveTradesCount, useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen, useTallScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { later } from '@/ui/shared/later';
import { isBuilt } from '../../router/pages';
import { areas } from './areas';
import { HeaderMenu } from './HeaderMenu';
import { PageLink } from './PageLink';
import { useIsOpen } from './useIsOpen';
import { useMarketName } from './useMarketName';

/**
 * Kept outside the components, so each render passes on the same objects.
 */
const home: RouteAction = { type: 'root.landing', payload: { mode: 'home' } };
const login: RouteAction = { type: 'root.login' };
const notifications: RouteAction = { type: 'root.notifications' };
const openTrades: RouteAction = { type: 'root.dashboard.escrow.trades', payload: { tradeStatus: 'active' } };

/**
 * Dynamic imports let the bundler keep this code apart from the header's. The three menus name one
 * module, which is loaded once for all of them.
 */
const SystemMessages = later(async () => (await import('./SystemMessages')).SystemMessages, null);
const PhoneMenu = later(async () => (await import('./menus')).PhoneMenu);
const MarketChoice = later(async () => (await import('./menus')).MarketChoice);
const OwnPages = later(async () => (await import('./menus')).OwnPages);

/** The top of every page: where one can go, in which market one is, and who is signed in. */
export function Header() {
  const user = useCurrentUser();
  const wide = useLgScreen();
  // Only a tall window gets the sticky style; in a lower one the header scrolls away with the
  // page.
  const isTall = useTallScreen();
  const hasMessages = useServerEnv('notice_msgs', []).length > 0;
  return (
    <View role="banner" style={[styles.header, isTall && styles.inSight]}>
      <Container>
        <View style={styles.row}>
          <Pressable {...usePageLink(home)} style={styles.target}>
            <VText type="h4" color="primaryB">
              Vantorix
            </VText>
          </Pressable>
          {wide && <Areas />}
          <View style={styles.end}>
            {wide && <Market />}
            {hasMessages && <SystemMessages />}
            {user && isBuilt(openTrades.type) && <OpenTrades />}
            {user && isBuilt('root.notifications') && <Bell />}
            {!user && isBuilt('root.login') && <LogIn />}
            {user && wide && <UserMenu name={user.username} />}
            {!wide && (
              <HeaderMenu accessibilityLabel={translate('Menu')} panel={<PhoneMenu />} wide>
                <Icon name="menu" size={24} />
              </HeaderMenu>
            )}
          </View>
        </View>
      </Container>
    </View>
  );
}

const UserMenu = ({ name }: { name: string }) => (
  <HeaderMenu accessibilityLabel={name} panel={<OwnPages />}>
    <VText bold>{name}</VText>
    <Icon name="chevron-down" size={16} />
  </HeaderMenu>
);

/** The areas of the exchange, the open one marked. */
function Areas() {
  // The hook is called once and gives back a plain function. That one may be called in the loop
  // below, where a hook may not, as the number of entries can change.
  const isOpen = useIsOpen();
  return (
    <View role="navigation" style={styles.areas}>
      {areas().map(entry => (
        <PageLink key={entry.text} {...entry} current={isOpen(entry)} />
      ))}
    </View>
  );
}

function Market() {
  const name = useMarketName();
  return (
    <HeaderMenu accessibilityLabel={name} panel={<MarketChoice />}>
      <VText type="l4">{name}</VText>
      <Icon name="chevron-down" size={16} />
    </HeaderMenu>
  );
}

/** Somebody may have to pay in time, whatever page they look at. */
function OpenTrades() {
  // At zero this gives `false`, which React doesn't draw. A bare `count &&` would hand it the 0
  // itself.
  const count = useSelector(selectActiveTradesCount);
  return count > 0 && <Counted to={openTrades} icon="history" name={translate('tab_trades')} count={count} />;
}

/**
 * Unlike the open trades, the bell stays when nothing waits and only loses its badge.
 */
const Bell = () => (
  <Counted
    to={notifications}
    icon="bell"
    name={translate('sectionNotifications')}
    count={useSelector(selectPendingNotificationCount)}
  />
);

interface CountedProps {
  to: RouteAction;
  icon: string;
  name: string;
  /** Of what waits there. */
  count: number;
}

function Counted({ to, icon, name, count }: CountedProps) {
  // The label tells the exact number while the badge stops at 99: with 120 waiting, a screen
  // reader hears the name and `: 120`, and the badge shows `99+`. At zero the label is the name
  // alone.
  const label = `${name}${count > 0 ? `: ${count}` : ''}`;
  return (
    <Pressable {...usePageLink(to)} accessibilityLabel={label} style={[styles.target, styles.bell]}>
      <Icon name={icon} size={24} />
      {count > 0 && (
        <View style={styles.badge}>
          <VText type="l6" color="white" bold>
            {count > 99 ? '99+' : count}
          </VText>
        </View>
      )}
    </Pressable>
  );
}

function LogIn() {
  // Takes only the press handler, since the button brings its own look, and the role tells that a
  // press opens a page.
  const { onPress } = usePageLink(login);
  return <Button type="light" size="small" title={translate('log_in')} onPress={onPress} accessibilityRole="link" />;
}

/**
 * `sticky` is known to browsers but not to the toolkit's types, hence the cast. `inSight` comes
 * after `header` in the style list, and the `zIndex` keeps the bar above the page that scrolls
 * beneath it.
 */
const styles = StyleSheet.create({
  inSight: { position: 'sticky' as 'relative', top: 0 },
  header: {
    zIndex: 10,
    backgroundColor: COLORS.white,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray100,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, gap: 40 },
  target: { minHeight: 44, justifyContent: 'center' },
  areas: { flexDirection: 'row', gap: 28 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 16, marginLeft: 'auto' },
  bell: { minWidth: 44, alignItems: 'center' },
  badge: {
    position: 'absolute',
    top: 4,
    right: 0,
    minWidth: 18,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 9,
    alignItems: 'center',
    backgroundColor: COLORS.red500,
  },
});
