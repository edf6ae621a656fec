/*
 * Chooses the buttons for a trade from the role and the status, and keeps the popups that ask
 * before a serious step. A press either gives a command at once or opens a popup, whose
 * confirmation then gives it. Both ways end in the commands of useCommands, whose running state
 * disables or marks the buttons meanwhile. Disputed trades have their own buttons for both roles.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { DisputeTradePopupContainer } from '../dispute/DisputeTradePopupContainer';
import { isWaitingToBePicked } from '../now/situation';
import { CancelTradePopup } from '../popups/CancelTradePopup';
import { MarkAsPaidTradePopupContainer } from '../popups/MarkAsPaidTradePopup';
import { ReleaseTradePopup } from '../popups/ReleaseTradePopup';
import type { TradeWithRole } from '../records';
import { TradeReminding } from '../reminders';
import { CommandCancelButton, prefixOf } from './CancelButton';
import { CommandUnderWay } from './CommandUnderWay';
import { DisputedButtons } from './DisputedButtons';
import { NotYetReceivedPaymentButton } from './NotYetReceivedPaymentButton';
import { ReleaseButton } from './ReleaseButton';
import { statusInArray } from './statusInArray';
import { type Commands, useCommands } from './useCommands';

/**
 * The steps that are confirmed first. Picking, declining, reopening and trying to start go through
 * without a popup.
 */
type Popup = 'mark_as_paid' | 'cancel' | 'release' | 'dispute';

interface RowProps {
  tradeWithRole: TradeWithRole;
  commands: Commands;
  /**
   * Opens the popup and sends nothing yet; the command follows from the popup's own confirmation.
   */
  ask(popup: Popup): void;
}

/** What this person can do with the trade now: the next step first, the ways out below it. */
export function FunctionalButtons({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { role, trade } = tradeWithRole;
  // Called once here and handed down, so the buttons and the popups share one view of what is
  // running.
  const commands = useCommands(tradeWithRole);
  // One value for all popups, so two cannot be open together. It lives here and not in the rows,
  // which are mounted anew when the status changes; a popup's state does not get lost with them.
  const [popup, ask] = useState<Popup>();
  const close = () => ask(undefined);
  // Whoever is not the buyer gets the seller's commands.
  const Row = role === 'buyer' ? BuyerCommands : SellerCommands;
  return (
    <View testID="trade-functions" style={styles.commands}>
      <CommandUnderWay isRunning={commands.tradeProcessing} />
      {trade.status === 'disputed' ? (
        <DisputedButtons
          tradeWithRole={tradeWithRole}
          commands={commands}
          handleOpenCancelTradePopup={() => ask('cancel')}
          handleOpenReleaseTradePopup={() => ask('release')}
        />
      ) : (
        // The partner gets a new moment with each step of the trade.
        <Row key={trade.status} tradeWithRole={tradeWithRole} commands={commands} ask={ask} />
      )}
      <MarkAsPaidTradePopupContainer
        isOpened={popup === 'mark_as_paid'}
        onMarkAsPaid={() => commands.give('mark_as_paid')}
        onClose={close}
      />
      <CancelTradePopup
        isOpened={popup === 'cancel'}
        tradeWithRole={tradeWithRole}
        onCancelTrade={commands.cancel}
        onClose={close}
      />
      <ReleaseTradePopup
        isOpened={popup === 'release'}
        tradeWithRole={tradeWithRole}
        onRelease={() => commands.give('release')}
        onClose={close}
      />
      <DisputeTradePopupContainer
        isOpened={popup === 'dispute'}
        role={role}
        onSubmit={commands.dispute}
        onClose={close}
      />
    </View>
  );
}

/**
 * The branches are tried from top to bottom and the first that fits wins, so their order matters.
 */
function BuyerCommands({ tradeWithRole, commands, ask }: RowProps) {
  const { tradeProcessing, running } = commands;
  const isStatusIn = statusInArray(tradeWithRole.trade.status);
  // Also handed to the cancel button, which appears in several branches and has to know whether
  // payment is still open.
  const canBePaid = isStatusIn(['unpaid', 'picked']);
  // The main button of a state. While its own command runs it shows that it is loading; while
  // another one runs it is disabled. With mark_as_paid running, for example, running equals the
  // command and the spinner shows.
  const step = (command: 'pick' | 'mark_as_paid' | 'reopen' | 'try_start', title: string, press: () => void) => (
    <Button
      testID={`btn-${command}`}
      size="large"
      fullWidth
      title={title}
      loading={running === command}
      disabled={tradeProcessing && running !== command}
      onPress={press}
    />
  );
  // Built once for the three branches that use it, so that cancelling looks and works the same in
  // all of them.
  const cancelButton = (
    <CommandCancelButton
      customPrefix={prefixOf(tradeWithRole)}
      tradeWithRole={tradeWithRole}
      tradeProcessing={tradeProcessing}
      canBePaid={canBePaid}
      handleOpenCancelTradePopup={() => ask('cancel')}
    />
  );
  const disputeButton = (
    <Button
      testID="btn-dispute"
      type="text"
      size="large"
      fullWidth
      title={translate('trade_something_wrong')}
      titleProps={{ type: 'l3', color: 'black' }}
      disabled={tradeProcessing}
      onPress={() => ask('dispute')}
    />
  );
  // Comes before the check for payment, so a trade that still waits to be accepted does not offer
  // to mark it as paid, whatever its status says.
  if (isWaitingToBePicked(tradeWithRole))
    return (
      <>
        {step('pick', translate('pickingBuyerStatusUnpaid'), () => commands.give('pick'))}
        <Button
          type="text"
          fullWidth
          title={translate('trade_do_not_accept')}
          loading={running === 'unpick'}
          disabled={tradeProcessing}
          onPress={() => commands.give('unpick')}
        />
      </>
    );
  // Marking as paid opens a popup first, unlike picking above, which is sent at once.
  if (canBePaid)
    return (
      <>
        {step('mark_as_paid', translate('trade_mark_as_paid'), () => ask('mark_as_paid'))}
        <Halves>
          {cancelButton}
          {disputeButton}
        </Halves>
      </>
    );
  // The buyer has done their part, so reminding the partner takes the place of the main step,
  // while cancelling and disputing stay possible.
  if (isStatusIn(['paid']))
    return (
      <>
        <TradeReminding
          tradeWithRole={tradeWithRole}
          reminding={commands.reminding}
          onReminding={commands.remind}
          fullWidth
        />
        <Halves>
          {cancelButton}
          {disputeButton}
        </Halves>
      </>
    );
  // Nothing has to be paid by hand in these states, so there is neither a main step nor a dispute
  // button.
  if (isStatusIn(['awaiting', 'awaiting_fiat'])) return cancelButton;
  // A trade that uses a fiat deposit falls through to null and cannot be reopened from here.
  if (isStatusIn(['cancelled', 'cancelled_automatically', 'unpicked']) && !tradeWithRole.use_fiat_deposit)
    return step('reopen', translate('trade_reopen'), () => commands.give('reopen'));
  return null;
}

/**
 * The seller has no cancel button in these states; it can be reached in a dispute, through
 * DisputedButtons.
 */
function SellerCommands({ tradeWithRole, commands, ask }: RowProps) {
  const { tradeProcessing, running, reminding } = commands;
  const { status, paid_at } = tradeWithRole.trade;
  const isStatusIn = statusInArray(status);
  // Both buttons open a popup: release asks for a confirmation, and a payment that has not arrived
  // leads to the dispute. The second one gets paid_at, the moment of the payment.
  if (isStatusIn(['paid']))
    return (
      <>
        <ReleaseButton
          tradeProcessing={tradeProcessing}
          isReleasing={running === 'release'}
          handleOpenReleaseTradePopup={() => ask('release')}
        />
        <NotYetReceivedPaymentButton
          tradeProcessing={tradeProcessing}
          paidAt={paid_at}
          onClick={() => ask('dispute')}
        />
      </>
    );
  // The next step is the buyer's, so all the seller can do is remind them.
  if (isStatusIn(['unpaid', 'picked']))
    return (
      <TradeReminding tradeWithRole={tradeWithRole} reminding={reminding} onReminding={commands.remind} fullWidth />
    );
  // Unlike the buyer's branch, this leaves out awaiting_fiat, for which the seller sees no button.
  // The spinner follows tradeProcessing, so it turns for any command under way.
  if (isStatusIn(['awaiting']))
    return (
      <Button
        testID="btn-try_start"
        type="light"
        fullWidth
        title={translate('trade_try_start')}
        loading={tradeProcessing}
        onPress={() => commands.give('try_start')}
      />
    );
  return null;
}

/** Two ways out beside each other. */
const Halves = ({ children }: { children: [ReactNode, ReactNode] }) => (
  <View style={styles.halves}>
    {children.map((child, index) => (
      <View key={index} style={styles.half}>
        {child}
      </View>
    ))}
  </View>
);

/**
 * Equal flex gives both halves the same width, however long their titles are.
 */
const styles = StyleSheet.create({
  commands: { gap: 8 },
  halves: { flexDirection: 'row', gap: 8 },
  half: { flex: 1 },
});
