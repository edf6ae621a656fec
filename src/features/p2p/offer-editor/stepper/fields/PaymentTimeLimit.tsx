/*
 * Shows the chosen time in a row and lets it be changed in a bottom sheet of radio buttons. The
 * value belongs to the parent; only whether the sheet is open is kept here. A press on the row
 * opens the sheet, a press on a radio hands its minutes up through onSelect, and the new choice
 * comes back as a prop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/core/dates';
import { translate } from '@/i18n';
import { useSheet } from '@/ui/base/modal/useSheet';
import { Icon } from '@/ui/classic/Icon';
import { Radio } from '@/ui/classic/Radio';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { COLORS } from '@/ui/kit/config/colors';
import { PressableComponent } from '@/ui/kit/PressableComponent';
import { VText } from '@/ui/kit/VText';
import { useOfferModalInfo } from '../OfferModalInfo';
import { paymentTimeLimitOptions } from '../paymentTimeLimitOptions';

interface PaymentTimeLimitProps {
  /** In minutes. */
  value: number;
  onSelect(minutes: number): void;
}

const nameOf = (minutes: number) => formatTime(minutes, 'minute');

/** How long a buyer has for paying. */
export function PaymentTimeLimit({ value, onSelect }: PaymentTimeLimitProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <PaymentTimeLimitView value={value} onOpen={() => setOpen(true)} />
      <PaymentTimeDialog
        isOpen={isOpen}
        selectedOption={value}
        onClose={close}
        onConfirm={minutes => {
          // One press both chooses and closes, as there is no button to confirm. Closing the sheet
          // in another way skips onSelect, so the value stays as it was.
          onSelect(minutes);
          close();
        }}
      />
    </>
  );
}

function PaymentTimeLimitView({ value, onOpen }: { value: number; onOpen(): void }) {
  // Renamed, because onOpen is already the prop that opens the sheet.
  const { onOpen: explain } = useOfferModalInfo();
  // The info icon stands beside the pressable row, not inside it, so that a press on it explains
  // the limit without opening the sheet.
  return (
    <View style={styles.frame}>
      <Icon
        icon="info"
        size={16}
        color="text500"
        accessibilityLabel={translate('information')}
        onClick={() => explain('payment_time')}
      />
      <PressableComponent testID="payment-time" onPress={onOpen} style={styles.row}>
        <VText>{translate('payment_time_limit')}</VText>
        <View style={styles.chosen}>
          <VText bold>{nameOf(value)}</VText>
          <Icon icon="chevron-down" size={20} color="text500" />
        </View>
      </PressableComponent>
    </View>
  );
}

interface PaymentTimeDialogProps {
  isOpen: boolean;
  /**
   * In minutes. When it is not among the options, no radio is selected, though the row still shows
   * it.
   */
  selectedOption: number;
  onConfirm(minutes: number): void;
  onClose(): void;
}

/**
 * The sheet is rendered while closed, too: isOpen goes to useSheet, whose ref steers it, and does
 * not decide whether it is in the tree.
 */
const PaymentTimeDialog = ({ isOpen, selectedOption, onConfirm, onClose }: PaymentTimeDialogProps) => (
  <BottomSheet ref={useSheet(isOpen)} title={translate('payment_time_limit')} onClose={onClose}>
    {paymentTimeLimitOptions.map(minutes => (
      <Radio
        key={minutes}
        value={minutes}
        size={16}
        label={nameOf(minutes)}
        selected={minutes === selectedOption}
        onClick={onConfirm}
      />
    ))}
  </BottomSheet>
);

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 12,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
  },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingRight: 12,
  },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
