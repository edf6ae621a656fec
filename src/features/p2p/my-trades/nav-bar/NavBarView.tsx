/*
 * Builds the row of page links for the web. The route is matched to the id of an entry, the user's
 * settings choose the set of entries, and those that can be opened are drawn as NavBarItem. All of
 * them share the ref of the scroll view.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { selectCurrentUserName, selectUserP2pOfferListV2Point1Enabled } from '@/core/session';
import { isBuilt, type Location, useRouteLocation } from '@/navigation';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { NavBarItem } from './NavBarItem';
import { getNavBarItems, getNavBarItemsVer2Point1 } from './navBarItems';

interface NavBarViewProps {
  /** The coin whose market is open. */
  coinCurrency?: string;
  /** That market is the one for gift cards. */
  isForGC?: boolean;
}

/** The pages of somebody who trades with others, in one row. Phones have a bar of their own at the lower edge. */
export function NavBarView({ coinCurrency = getCurrentCoin(), isForGC }: NavBarViewProps) {
  const location = useRouteLocation();
  const username = useSelector(selectCurrentUserName);
  const isNewest = useSelector(selectUserP2pOfferListV2Point1Enabled);
  const row = useRef<ScrollView>(null);
  // Stands below the hooks, which have to run in the same order at each render.
  if (!isWeb) return null;

  // On the gift card market no entry is passed as open, though the route may be that of an
  // ordinary one.
  const currentUrlActive = isForGC ? undefined : openEntry(location, username);
  const entries = isNewest
    ? getNavBarItemsVer2Point1({ username, currentUrlActive })
    : getNavBarItems({ shouldHideInstruction: true });
  // An entry that is hidden, has no target or leads to a page that is not built becomes an empty
  // array, which flatMap drops. Filtering before drawing keeps index 0 for the first visible
  // entry. The coin is only a default: an entry with a mode of its own keeps it, because its
  // payload is spread last.
  const links = entries.flatMap(({ payload: to, hide, ...entry }) => {
    const payload = to && { ...to, payload: { mode: coinCurrency, ...to.payload } };
    return payload && !hide && isBuilt(payload.type, payload.payload) ? { ...entry, payload } : [];
  });
  return (
    <View role="navigation" style={styles.bar}>
      <Container>
        <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false}>
          {links.map((entry, index) => (
            <NavBarItem key={entry.id} {...entry} row={row} isFirst={index === 0} testID={`nav-${entry.id}`} />
          ))}
        </ScrollView>
      </Container>
    </View>
  );
}

function openEntry({ type, payload }: Location, username?: string) {
  // Somebody else's profile is not the user's own page, so it marks nothing.
  if (type === 'root.profile') return payload.username === username ? 'profile' : undefined;
  // Routes outside this table give undefined, and no entry is open. The ids must match those of
  // the entries.
  return {
    'root.landing': 'p2p_home',
    'root.dashboard.escrow.trades': 'p2p_history',
    'root.offerCreate': 'p2p_new_ad',
    'root.dashboard.escrow.offers': 'ads',
  }[type];
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.white, borderBottomWidth: 1, borderBottomColor: COLORS.gray100 },
});
