/*
 * Shows a charge's status as a heading, with notes on what was received, and at most one way back:
 * the countdown while the store's flag is up, or a plain button once the charge is over and the
 * flag is down. Both use the same goBack, so without a web address neither is drawn. A cancelled
 * charge whose coins were kept also gets NextStep, which leads to the wallet and mentions paying
 * after all only when nothing is missing.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isWebAddress } from '@/platform/allowedAddress';
import { openURL } from '@/platform/openURL';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { hasKeptCoins, isLateComing, missingAmount, ReceivedNote } from '../../received';
import type { MerchantCharge } from '../records';
import { merchantPaymentDetails } from '../slice';
import { isOver } from '../steps';
import { methodsOf } from '../useProposal';
import { WayBackCountdown } from './WayBackCountdown';

/** How the payment stands and, once it is over, the way back to the merchant. */
export function RequestStatus({ charge }: { charge: MerchantCharge }) {
  const { status, merchant_name: url, cancelled_or_completed_redirect_url: address } = charge;
  const { redirectCountdownRunning } = useSelector(merchantPaymentDetails.select);
  // Undefined for an address that isn't a web one, such as `javascript:alert(1)`. The conditions
  // below test it, so such a charge has no countdown and no button.
  const goBack = isWebAddress(address) ? () => openURL(address, '_self') : undefined;
  return (
    <Card style={styles.card}>
      {status === 'completed' && <Icon name="check" size={40} color="green500" />}
      <View {...useNextFocus(status)} aria-live="polite" style={styles.status}>
        <VText type="h3" heading={2} align="center">
          {translate(`merchant_payment_${status}`)}
        </VText>
      </View>
      <ReceivedNote charge={charge} />
      {isLateComing(charge) && <VText align="center">{translate('merchant_coins_on_way', { name: url })}</VText>}
      {status === 'cancelled' && hasKeptCoins(charge) && <NextStep charge={charge} />}
      {goBack && redirectCountdownRunning && <WayBackCountdown merchantName={url} goBack={goBack} />}
      {goBack && !redirectCountdownRunning && isOver(charge) && (
        <Button testID="btn-merchant-redirect" fullWidth title={translate('redirect_to', { url })} onPress={goBack} />
      )}
    </Card>
  );
}

/** The coins came, and the shop has nothing. */
function NextStep({ charge }: { charge: MerchantCharge }) {
  const stateGo = useStateGo();
  // What came in part pays no new payment by itself.
  const isEnough = Number(missingAmount(charge)) === 0;
  // With 15 of 25 received something is still missing, so the sentence stays away. With all 25 it
  // shows only if the charge also takes this method. The wallet button below doesn't depend on it.
  const canPayFromWallet = isEnough && methodsOf(charge).includes('vantorix_coin_wallet');
  return (
    <>
      {canPayFromWallet && <VText align="center">{translate('merchant_pay_after_all')}</VText>}
      <Button
        type="light"
        fullWidth
        title={translate('merchant_open_wallet')}
        onPress={() => stateGo({ type: 'root.dashboard.wallets' })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16 },
  // It is focused to be read on from, not to be pressed.
  status: { outlineStyle: 'none' as 'solid' },
});
