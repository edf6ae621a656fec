import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { DisputeTradePopupContainer } from '../dispute/DisputeTradePopupContainer';
import { factsOf } from '../now/situation';
import { CancelTradePopup } from '../popups/CancelTradePopup';
import { MarkAsPaidTradePopupContainer } from '../popups/MarkAsPaidTradePopup';
import { ReleaseTradePopup } from '../popups/ReleaseTradePopup';
import type { TradeWithRole } from '../records';
import { BuyerCommands } from './BuyerCommands';
import { CommandUnderWay } from './CommandUnderWay';
import type { Question } from './commandProps';
import { DisputedButtons } from './DisputedButtons';
import { SellerCommands } from './SellerCommands';
import { useCommands } from './useCommands';

const ofRole = { buyer: BuyerCommands, seller: SellerCommands };

/** What this person can do with the trade now: the next step first, the ways out below it. */
export function FunctionalButtons({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { role, trade } = tradeWithRole;
  const commands = useCommands(tradeWithRole);
  const [question, ask] = useState<Question>();
  const close = () => ask(undefined);
  const Buttons = trade.status === 'disputed' ? DisputedButtons : ofRole[role];
  return (
    <View testID="trade-functions" style={styles.commands}>
      <CommandUnderWay isRunning={commands.tradeProcessing} />
      {/* The notice is gone after a few seconds; whoever looks again must not believe that the coin is on its way. */}
      {commands.failed === 'release' && ['paid', 'disputed'].includes(trade.status) && (
        <View role="alert">
          <VText type="l4" color="red500" align="center">
            {translate('trade_not_released', factsOf(tradeWithRole))}
          </VText>
        </View>
      )}
      {/* With each step of the trade the partner gets a new moment before they can be reminded. */}
      <Buttons key={trade.status} tradeWithRole={tradeWithRole} commands={commands} ask={ask} />

      <MarkAsPaidTradePopupContainer
        isOpened={question === 'mark_as_paid'}
        tradeWithRole={tradeWithRole}
        onMarkAsPaid={() => commands.give('mark_as_paid')}
        onClose={close}
      />
      <CancelTradePopup
        isOpened={question === 'cancel' || question === 'unpick'}
        tradeWithRole={tradeWithRole}
        onCancelTrade={money => (question === 'unpick' ? commands.give('unpick') : commands.cancel(money))}
        onClose={close}
      />
      <ReleaseTradePopup
        isOpened={question === 'release'}
        tradeWithRole={tradeWithRole}
        onRelease={() => commands.give('release')}
        onClose={close}
      />
      <DisputeTradePopupContainer
        isOpened={question === 'dispute'}
        tradeWithRole={tradeWithRole}
        onSubmit={commands.dispute}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ commands: { gap: 8 } });
