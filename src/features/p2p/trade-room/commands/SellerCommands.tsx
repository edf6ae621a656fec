/*
 * Turns the status of a trade into the buttons its seller gets. A try to start and a reminder are
 * sent at once, while cancel, release and dispute go through ask and wait for an answer in a popup
 * of FunctionalButtons. The state of the running command comes in with commands, so nothing is
 * kept here.
 */
import { translate } from '@/i18n';
import { lacksMoneyToSell, paymentMoment } from '../model';
import { TradeReminding } from '../reminders';
import { AddMoney } from './AddMoney';
import { CommandCancelButton, prefixOf } from './CancelButton';
import { CommandButton } from './CommandButton';
import type { CommandProps } from './commandProps';
import { NotYetReceivedPaymentButton } from './NotYetReceivedPaymentButton';
import { ReleaseButton } from './ReleaseButton';

export function SellerCommands({ tradeWithRole, commands, ask }: CommandProps) {
  const { tradeProcessing, running, reminding, remind, give } = commands;
  const { status } = tradeWithRole.trade;
  switch (status) {
    // A start is offered only to a seller who has enough; otherwise AddMoney takes its place.
    // Cancelling is possible either way.
    case 'awaiting':
      return (
        <>
          {lacksMoneyToSell(tradeWithRole) ? (
            <AddMoney tradeWithRole={tradeWithRole} />
          ) : (
            <CommandButton
              command="try_start"
              commands={commands}
              type="light"
              title={translate('trade_try_start')}
              onPress={() => give('try_start')}
            />
          )}
          <CommandCancelButton
            customPrefix={prefixOf(tradeWithRole)}
            tradeWithRole={tradeWithRole}
            tradeProcessing={tradeProcessing}
            canBePaid={false}
            handleOpenCancelTradePopup={() => ask('cancel')}
          />
        </>
      );
    // The next step is the buyer's, so the seller can do no more than remind them.
    case 'unpaid':
    case 'picked':
      return <TradeReminding tradeWithRole={tradeWithRole} reminding={reminding} onReminding={remind} fullWidth />;
    // Both buttons get tradeProcessing, so no dispute can be opened while a release is under way.
    // The payment moment starts the countdown of the second one.
    case 'paid':
      return (
        <>
          <ReleaseButton
            tradeProcessing={tradeProcessing}
            isReleasing={running === 'release'}
            handleOpenReleaseTradePopup={() => ask('release')}
          />
          <NotYetReceivedPaymentButton
            tradeProcessing={tradeProcessing}
            paidAt={paymentMoment(tradeWithRole)}
            onClick={() => ask('dispute')}
          />
        </>
      );
    // A disputed trade does not come this way, because FunctionalButtons takes DisputedButtons for
    // it before it looks at the role.
    default:
      return null;
  }
}
