/*
 * Draws a small chevron and a link whose target and words both hang on one query parameter of the
 * current address.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { Icon } from '@/ui/kit/Icon';
import { RootLink } from '@/ui/shared/RootLink';
import { SWAP_BACK_PAGES } from '../../../quote/rules';

/** Leads to the list that the order was opened from. On phones the header does. */
export function WayBack() {
  // Another value of `backPage`, or none, leads to the swap history, so an order opened by its
  // bare address still has a link.
  const isFromWallet = useLocationQuery().backPage === SWAP_BACK_PAGES.wallet;
  return (
    <View style={styles.line}>
      <Icon name="chevron-left" size={16} color="primaryA" />
      <RootLink isTarget to={{ type: isFromWallet ? 'root.dashboard.wallets' : 'root.swapHistory' }}>
        {translate(isFromWallet ? 'dashboard_wallet' : 'swap_history_title')}
      </RootLink>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: -8 } });
