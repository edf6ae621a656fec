import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { ContactSupportButton } from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { Button } from '@/ui/kit/Button';
import type { FiatDeposit } from '../records';

interface ButtonsFragmentProps {
  deposit: FiatDeposit;
  isAppendixSubmitted: boolean;
  /** Gives a promise while the server is told. */
  onConfirmMoneySent(): unknown;
  handleCancelFiatDeposit(): void;
  /** What pays the deposit by itself: nobody has to say then that it is paid. */
  children?: ReactNode;
}

/** What the user can do with a deposit: say that it is paid, or call it off. */
export function ButtonsFragment({
  deposit: { status, money_sent, cancellable },
  isAppendixSubmitted,
  onConfirmMoneySent,
  handleCancelFiatDeposit,
  children,
}: ButtonsFragmentProps) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  const { press, isWorking } = usePressOnce(onConfirmMoneySent);
  // Nobody looks for the payment before the exchange knows of it, whatever proves it.
  const isProven = isNewer && money_sent && isAppendixSubmitted;
  return (
    <View testID="fiat-deposit-buttons" style={styles.row}>
      {cancellable && (
        <View style={styles.share}>
          <Button
            fullWidth
            type="text"
            paddingHorizontal="2x"
            title={translate('fiat_deposit_cancel_now')}
            onPress={handleCancelFiatDeposit}
          />
        </View>
      )}
      {!isNewer && money_sent && (
        <View style={styles.share}>
          <ContactSupportButton />
        </View>
      )}
      {status === 'ready' && (isNewer || !money_sent) && (
        <View style={styles.share}>
          {children || (
            <Button
              fullWidth
              testID="btn-money-sent"
              disabled={isProven}
              loading={isWorking}
              title={translate(isProven ? 'waiting_for_approval' : 'fiat_deposit_confirm_money_sent')}
              onPress={press}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Side by side where their words fit into one line, else one above the other.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  share: { flexGrow: 1, maxWidth: '100%' },
});
