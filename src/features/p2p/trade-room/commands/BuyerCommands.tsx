/*
 * Chooses the buttons a buyer gets for the present state of the trade. The checks run from top to
 * bottom and the first that fits decides, so their order matters: a trade that must not be paid
 * comes before all others. Picking and reopening are given as commands directly, while cancelling,
 * unpicking, disputing and marking as paid go through ask.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { cardOf } from '../model/giftCard';
import { isWaitingToBePicked, mustNotPay } from '../now/situation';
import { useMustReadTerms } from '../payment-information';
import { useSentCodes } from '../payment-information/useSentCodes';
import { TradeReminding } from '../reminders';
import { AddMoney } from './AddMoney';
import { CommandCancelButton, prefixOf } from './CancelButton';
import { CommandButton, QuietButton } from './CommandButton';
import type { CommandProps } from './commandProps';
import { statusInArray } from './statusInArray';

export function BuyerCommands({ tradeWithRole, commands, ask }: CommandProps) {
  const isStatusIn = statusInArray(tradeWithRole.trade.status);
  const isPaying = isStatusIn(['unpaid', 'picked']);
  // The hook stands first on purpose. Behind isPaying it would be skipped for some statuses, and
  // React needs the same hooks on each render; the same goes for useSentCodes below.
  const canBePaid = !useMustReadTerms(tradeWithRole) && isPaying && !mustNotPay(tradeWithRole);
  // A gift card is paid with its code: the way to send it stands above.
  const lacksCode = useSentCodes(tradeWithRole.trade).length === 0 && Boolean(cardOf(tradeWithRole.trade));
  // Built once for the branches that share it. canBePaid affects only its look.
  const cancelButton = (
    <CommandCancelButton
      customPrefix={prefixOf(tradeWithRole)}
      tradeWithRole={tradeWithRole}
      tradeProcessing={commands.tradeProcessing}
      canBePaid={canBePaid}
      handleOpenCancelTradePopup={() => ask('cancel')}
    />
  );

  // Payment is not offered here, but a buyer who has already sent the money can still say so, with
  // a quiet button.
  if (mustNotPay(tradeWithRole))
    return (
      <>
        {cancelButton}
        <QuietButton
          command="mark_as_paid"
          commands={commands}
          title={translate('trade_paid_already')}
          onPress={() => ask('mark_as_paid')}
        />
      </>
    );
  // Has to come before the paying branch, or a trade still to be accepted could already offer to
  // be marked as paid.
  if (isWaitingToBePicked(tradeWithRole))
    return (
      <>
        <CommandButton
          command="pick"
          commands={commands}
          title={translate('pickingBuyerStatusUnpaid')}
          onPress={() => commands.give('pick')}
        />
        <QuietButton
          command="unpick"
          commands={commands}
          title={translate('trade_do_not_accept')}
          onPress={() => ask('unpick')}
        />
      </>
    );
  // Unpaid or picked trades get the button for having paid, unless terms are unread or a gift card
  // has no code sent yet. A paid trade gets the reminder instead. The two ways out stand below in
  // each case.
  if (isPaying || isStatusIn(['paid']))
    return (
      <>
        {canBePaid && !lacksCode && (
          <CommandButton
            command="mark_as_paid"
            commands={commands}
            title={translate('trade_mark_as_paid')}
            onPress={() => ask('mark_as_paid')}
          />
        )}
        {!isPaying && (
          <TradeReminding
            tradeWithRole={tradeWithRole}
            reminding={commands.reminding}
            onReminding={commands.remind}
            fullWidth
          />
        )}
        <View style={styles.waysOut}>
          <View style={styles.wayOut}>{cancelButton}</View>
          <View style={styles.wayOut}>
            <QuietButton
              command="dispute"
              commands={commands}
              title={translate('trade_something_wrong')}
              onPress={() => ask('dispute')}
            />
          </View>
        </View>
      </>
    );
  if (isStatusIn(['awaiting'])) return cancelButton;
  if (isStatusIn(['awaiting_fiat']))
    return (
      <>
        <AddMoney tradeWithRole={tradeWithRole} />
        {cancelButton}
      </>
    );
  // For the statuses left over, such as released, this is false, and React draws nothing.
  return (
    isStatusIn(['cancelled', 'cancelled_automatically']) && (
      <CommandButton
        command="reopen"
        commands={commands}
        type="light"
        title={translate('trade_reopen')}
        onPress={() => commands.give('reopen')}
      />
    )
  );
}

/**
 * Each way out takes half of the row, whatever the length of its title.
 */
const styles = StyleSheet.create({ waysOut: { flexDirection: 'row', gap: 8 }, wayOut: { flex: 1 } });
