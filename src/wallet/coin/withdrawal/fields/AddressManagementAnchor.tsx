/*
 * Links to the settings page where saved addresses are managed. The only thing that varies is its
 * place in the row, which depends on the withdrawal whitelist and the width of the screen.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { useIsWithdrawalWhitelistEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { NotScrollTopAnchor } from '@/ui/atoms/NotScrollTopAnchor';
import { useLgScreen } from '@/ui/kit/config/screens';

/** The way to the addresses that the user keeps. */
export function AddressManagementAnchor() {
  const stateGo = useStateGo();
  const isWhitelistOn = useIsWithdrawalWhitelistEnabled();
  // Worked out even when the whitelist makes it needless, because the hook has to run on every
  // render. With the whitelist on the link is centred at any width; otherwise it stands right on
  // large screens and left on smaller ones.
  const side = useLgScreen() ? styles.right : styles.left;
  return (
    <View style={isWhitelistOn ? styles.middle : side}>
      <NotScrollTopAnchor
        testID="manage-saved-addresses"
        fontSize={12}
        variant="primary"
        onClick={() => stateGo({ type: 'root.settings.saved_addresses' })}
      >
        {translate('manage_saved_addresses')}
      </NotScrollTopAnchor>
    </View>
  );
}

const styles = StyleSheet.create({
  left: { alignItems: 'flex-start' },
  middle: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
});
