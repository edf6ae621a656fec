/*
 * Takes a reason in a bottom sheet and hands it on, trimmed, once it isn't blank. Submitting
 * doesn't close the sheet: the parent does that through `visible`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';

interface CancelFiatDepositPopupProps {
  visible: boolean;
  onClose(): void;
  handleCancelFiatDeposit(values: { reason: string }): void;
}

/** Asks why a deposit is called off, and whether the money has been sent already. */
export function CancelFiatDepositPopup({ visible, onClose, handleCancelFiatDeposit }: CancelFiatDepositPopupProps) {
  const [reason, setReason] = useState('');
  // Set by a submit without a reason and not set back afterwards. The error still goes as soon as
  // something is typed, because it also needs a blank reason, and it returns if the field is
  // emptied again. Spaces alone count as blank.
  const [isMissing, setMissing] = useState(false);
  const submit = () => {
    if (reason.trim()) handleCancelFiatDeposit({ reason: reason.trim() });
    else setMissing(true);
  };
  return (
    <BottomSheet
      ref={useSheet(visible)}
      testID="cancel-fiat-deposit"
      title={translate('fiat_deposit_cancel_now')}
      onClose={onClose}
      actionButtons={[{ testID: 'confirm-cancel', title: translate('fiat_deposit_cancel_now'), onPress: submit }]}
    >
      <View style={{ gap: 12 }}>
        <VText title={translate('fiat_deposit_cancel_warning')} />
        <Input
          testID="cancel-reason"
          label={translate('fiat_deposit_cancel_reason')}
          value={reason}
          error={isMissing && !reason.trim() && translate('input_required')}
          onChangeText={setReason}
        />
      </View>
    </BottomSheet>
  );
}
