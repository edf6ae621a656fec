/*
 * Offers the ways to remind the partner, as a bottom sheet or as a dialog, depending on the user's
 * P2P V2 flag. Both looks draw their buttons from the same list, which is computed from the
 * trade's remaining reminders on each render. A choice is reported through `onSelect` and then
 * closes the modal through `onClose`; whether it is open is held by the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VButton } from '@/ui/classic/VButton';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { RemindChannel, TradeRecord, TradeRole } from '../records';

interface RemindChoicesProps {
  isModalOpen: boolean;
  trade: TradeRecord;
  role: TradeRole;
  onSelect(channel: RemindChannel): void;
  onClose(): void;
}

/**
 * The order here is the order of the buttons. `variant` is for the dialog's VButton, `type` and
 * `backgroundColor` for the sheet's Button.
 */
const channels = [
  { channel: 'app', variant: 'primary', type: 'primary', backgroundColor: 'purple' },
  { channel: 'phone', variant: 'success', type: 'light', backgroundColor: 'white' },
] as const;

/** How to reach the partner, and how often one still can. */
export const RemindChoices = (props: RemindChoicesProps) =>
  useSelector(selectUserP2PV2Enabled) ? <RemindChoicesSheet {...props} /> : <RemindChoicesDialog {...props} />;

/**
 * Each render builds new choices, so `choose` checks the `isModalOpen` of the render it was made
 * in.
 */
function choicesOf({ isModalOpen, trade, onSelect, onClose }: RemindChoicesProps) {
  return channels.map(({ channel, ...look }) => {
    // Without counts, or without one for this channel, nothing is left. With `{ app: 2 }` the app
    // button ends in "(2)" and can be pressed, while the phone button ends in "(0)" and is
    // disabled.
    const left = trade.remaining_reminds?.[channel] ?? 0;
    return {
      ...look,
      testID: `btn-${channel}-remind`,
      title: `${translate(`remind_via_${channel}`)} (${left})`,
      disabled: left <= 0,
      choose() {
        if (!isModalOpen) return; // the second tap of two, on a sheet that is closing
        onSelect(channel);
        onClose();
      },
    };
  });
}

function RemindChoicesSheet(props: RemindChoicesProps) {
  const { isModalOpen, trade, role, onClose } = props;
  // The name shown is the other side's: a seller reads the buyer's username, and any other role
  // reads the seller's.
  const username = role === 'seller' ? trade.buyer_username : trade.seller_username;
  return (
    <BottomSheet
      ref={useSheet(isModalOpen)}
      modalSize="md"
      title={translate('trade_remind')}
      animation={!isTestEnv}
      onClose={onClose}
    >
      <VText type="l2">{translate('trade_remind_username_via', { username })}</VText>
      <View style={styles.choices}>
        {choicesOf(props).map(({ choose, variant, ...choice }) => (
          <Button key={choice.testID} {...choice} fullWidth borderColor="violet150" onPress={choose} />
        ))}
      </View>
    </BottomSheet>
  );
}

/**
 * There is nothing to confirm at the end: a press on a choice acts at once, so the dialog keeps
 * only its close button.
 */
const RemindChoicesDialog = (props: RemindChoicesProps) => (
  <ConfirmDialog
    isOpened={props.isModalOpen}
    onClose={props.onClose}
    hideConfirmButton
    buttonsAlignedRight
    cancelText={translate('DIALOGS_CLOSE')}
    body={
      <VerticalLayout itemSpacing="md">
        {choicesOf(props).map(({ choose, variant, title, testID, disabled }) => (
          <VButton key={testID} testID={testID} block variant={variant} disabled={disabled} onClick={choose}>
            {title}
          </VButton>
        ))}
      </VerticalLayout>
    }
  />
);

const styles = StyleSheet.create({ choices: { gap: 8, marginTop: 20 } });
