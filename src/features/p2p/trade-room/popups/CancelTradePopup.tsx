/*
 * Asks for confirmation before a trade is cancelled. While the status is 'paid' or 'disputed' it
 * also mounts CancelTradeReasons, which writes into two states kept here: where the money is, and
 * whether the checks are complete. The confirm button stays disabled until those checks are
 * reported as done. Confirming hands the answer to the caller and then closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { VText } from '@/ui/kit/VText';
import { prefixOf } from '../commands/CancelButton';
import { getTradePhaseByTradeStatus } from '../model/status';
import { factsOf } from '../now/situation';
import type { SourceOfMoney, TradeWithRole } from '../records';
import { CancelTradeReasons } from './CancelTradeReasons';
import { TradePopup } from './TradePopup';

interface CancelTradePopupProps {
  isOpened: boolean;
  tradeWithRole: TradeWithRole;
  /** Told where the money is, by somebody who said that they paid. */
  onCancelTrade(source_of_money?: SourceOfMoney): void;
  onClose(): void;
}

const warnings = {
  money: {
    unpaid: 'trade_cancel_not_when_paid',
    paid: 'trade_cancel_after_paying',
    disputed: 'trade_cancel_in_dispute',
  },
  card: {
    unpaid: 'trade_card_cancel_not_when_sent',
    paid: 'trade_card_cancel_after_paying',
    // Whoever has a code can redeem it after the trade, too: that they haven't yet is no reason to cancel.
    disputed: 'trade_card_cancel_not_when_sent',
  },
} as const;

/** The last question before a trade is given up. Whoever has paid already would lose the coin by it. */
export function CancelTradePopup({ isOpened, tradeWithRole, onCancelTrade, onClose }: CancelTradePopupProps) {
  const { status } = tradeWithRole.trade;
  // Goes by the status alone. An 'unpaid' trade gives false, so no reasons are shown and
  // confirming is possible at once.
  const hasPaid = status === 'paid' || status === 'disputed';
  const isLocked = getTradePhaseByTradeStatus(status) === 'locked';
  const [isValidInfo, setIsValidInfo] = useState(false);
  // Matches the first radio, so an answer is always selected: confirming without touching the
  // radios sends 'not_sent'.
  const [sourceMoneyOption, setSourceMoneyOption] = useState<SourceOfMoney>('not_sent');
  const facts = factsOf(tradeWithRole);
  const isCard = Boolean(tradeWithRole.trade.gift_card_type);
  // Comparing the status in place narrows it to a key of the table; all others, such as 'picked',
  // read the 'unpaid' text. A disputed gift card trade gives 'trade_card_cancel_not_when_sent'.
  const warning = warnings[isCard ? 'card' : 'money'][status === 'paid' || status === 'disputed' ? status : 'unpaid'];
  return (
    <TradePopup
      isOpened={isOpened}
      onClose={onClose}
      title={translate(`${prefixOf(tradeWithRole)}trade_cancel`)}
      cancelTitle={translate('trade_keep')}
      confirmTitle={translate(`${prefixOf(tradeWithRole)}trade_cancel`)}
      isIncomplete={hasPaid && !isValidInfo}
      isLoss
      onConfirm={() => {
        // The state holds 'not_sent' even when nobody was asked, so undefined is sent instead of
        // an answer that was never given.
        onCancelTrade(hasPaid ? sourceMoneyOption : undefined);
        onClose();
      }}
    >
      <View style={styles.body}>
        <VText>{translate(isLocked ? 'trade_cancel_explanation' : 'trade_cancel_before_start', facts)}</VText>
        {isLocked && <AlertSection type="warning" hideCloseBtn content={translate(warning, facts)} />}
        {hasPaid && (
          <CancelTradeReasons {...{ tradeWithRole, sourceMoneyOption, setSourceMoneyOption, setIsValidInfo }} />
        )}
      </View>
    </TradePopup>
  );
}

const styles = StyleSheet.create({ body: { gap: 12 } });
