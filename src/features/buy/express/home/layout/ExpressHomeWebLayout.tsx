/*
 * Lays the page out for the web: two columns on a large screen, one below the other otherwise. The
 * banner needs a wide screen and a visitor who isn't logged in; the quota draws nothing for such a
 * visitor, so the two don't meet.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { useLgScreen } from '@/ui/kit/config/screens';
import { RecentOrders } from '../../orders/recent/RecentOrders';
import { ExpressForm } from '../form/ExpressForm';
import { Head } from './Head';
import { LandingPageBanner } from './LandingPageBanner';
import { YourQuota } from './YourQuota';

/** What the user does stands at the left; what came of it beside it, where there is room. */
export function ExpressHomeWebLayout() {
  const isWide = useLgScreen();
  const isLoggedIn = useIsLoggedIn();
  return (
    <>
      <Head />
      <View style={isWide ? styles.columns : styles.column}>
        <View style={isWide && styles.form}>
          <ExpressForm />
        </View>
        <View style={[styles.column, isWide && styles.orders]}>
          {!isLoggedIn && isWide && <LandingPageBanner />}
          <RecentOrders />
          <YourQuota />
        </View>
      </View>
    </>
  );
}

/**
 * The form keeps its width and the orders take the rest: of 1200 across, 500 go to the form, 24 to
 * the gap and 676 to the orders.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 24, paddingBottom: 24 },
  column: { gap: 12 },
  form: { width: 500 },
  orders: { flex: 1 },
});
