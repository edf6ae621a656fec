/*
 * Opens a sheet that sums up a submitted withdrawal and asks for a final yes. The submitted data
 * and the way of sending feed the amounts and choose the warnings: for a phone number, for a
 * missing tag, and for sending to an address at all. These warnings inform and don't disable the
 * button. When the address is to be saved too, a code field replaces the closing text, and
 * confirming goes through the code entry.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCodeEntry } from '@/features/account/code-entry';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { AlertSection } from '@/ui/kit/AlertSection';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { OTPInput } from '@/ui/kit/OTPInput';
import { VText } from '@/ui/kit/VText';
import { takesTag } from '../../address-check';
import { loadCoinAccountName } from '../actions';
import type { Awaiting } from '../form/requests';
import { goesToAddress, type Way } from '../form/sendingOf';
import { AmountsOfSending } from './AmountsOfSending';
import { ReceivedAmount } from './ReceivedAmount';

interface Props extends Way {
  data: Awaiting;
  /** The address is to be saved too, which takes a code. */
  savesAddress: boolean;
  /**
   * The code is passed when an address is saved; otherwise the call has no argument.
   */
  onConfirm(authyCode?: string): void;
  onClose(): void;
}

/** The last look, with everything that leaves and arrives. It is drawn anew for each submit, and open as long. */
export function ConfirmWithdrawalDialog({ data, savesAddress, onConfirm, onClose, ...way }: Props) {
  const dispatch = useDispatch();
  // The sheet takes four fifths of the window, so 640 of a height of 800, and the content scrolls
  // within it.
  const { height } = useWindowDimensions();
  const { coinCurrency, withdrawalType } = way;
  // Runs once per mount, which suffices because each submit mounts the dialog anew with its own
  // data. Without an address an empty string is sent. The void keeps React from taking the result
  // of dispatch for a cleanup function.
  useEffect(() => void dispatch(loadCoinAccountName({ address: data.coin_address ?? '', coinCurrency })), []);
  // Called even when no address is saved, because hooks can't be conditional. Its send and field
  // then stay unused.
  const { send, field } = useCodeEntry(onConfirm);
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="modal-dialog"
      title={translate('button_confirm')}
      scroll
      backDropClosable={false}
      height={height * 0.8}
      animation={!isTestEnv}
      actionButtons={[
        { testID: 'dialog-cancel', type: 'light', title: translate('cancel'), onPress: onClose },
        {
          testID: 'dialog-confirm',
          title: translate('dashboard_wallets_coin_withdraw_confirm_yes'),
          wider: true,
          // Calls onConfirm with empty parentheses instead of passing it on directly, or the press
          // event would arrive as the code.
          onPress: () => (savesAddress ? send() : onConfirm()),
        },
      ]}
      onClose={onClose}
    >
      <View style={styles.body}>
        <ReceivedAmount amount={data.coin_amount} coinCurrency={coinCurrency} />
        {data.receiver_phone_number && (
          <AlertSection type="warning" hideCloseBtn content={translate('donate_phone_number_warning')} />
        )}
        <AmountsOfSending data={data} {...way} />
        {goesToAddress(withdrawalType) && takesTag(coinCurrency) && !data.destination_tag && (
          <AlertSection type="warning" hideCloseBtn content={translate('withdrawal_without_tag')} />
        )}
        {goesToAddress(withdrawalType) && (
          <AlertSection
            testID="do-not-withdraw-to-crowdfund-or-ico"
            hideCloseBtn
            content={translate('do_not_withdraw_to_crowdfund_or_ico')}
          />
        )}
        {savesAddress ? (
          <OTPInput testID="authy-code" label={translate('saved_address_code')} {...field} />
        ) : (
          <VText color="text600">{translate('withdrawal_what_follows')}</VText>
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
