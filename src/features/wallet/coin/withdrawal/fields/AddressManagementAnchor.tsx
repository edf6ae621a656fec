/*
 * Draws a link that leads to the saved addresses in the settings. It holds no state; only its
 * alignment varies.
 */
import { useStateGo } from '@/core/location';
import { useIsWithdrawalWhitelistEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/** The way to the addresses that the user keeps. */
export function AddressManagementAnchor() {
  const stateGo = useStateGo();
  const isWhitelistOn = useIsWithdrawalWhitelistEnabled();
  // Used only while the whitelist is off: right on large screens, left on others. With the
  // whitelist on, the link is centred.
  const side = useLgScreen() ? 'right' : 'left';
  return (
    <VText
      testID="manage-saved-addresses"
      type="l5"
      color="primaryA"
      align={isWhitelistOn ? 'center' : side}
      pressRole="link"
      onPress={() => stateGo({ type: 'root.settings.saved_addresses' })}
    >
      {translate('manage_saved_addresses')}
    </VText>
  );
}
