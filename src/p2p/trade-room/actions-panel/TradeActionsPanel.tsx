/*
 * Shows what can be done with a trade outside the footer: a notice about a deposit that will still
 * be dealt with, and a card with the command buttons. The two are decided separately, so a trade
 * that was aborted can show the notice without the card.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { FunctionalButtons } from '../commands/FunctionalButtons';
import { statusInArray } from '../commands/statusInArray';
import { useHasCommandFooter } from '../commands/useHasCommandFooter';
import type { TradeWithRole } from '../records';

export function TradeActionsPanel({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, fiat_deposit, role } = tradeWithRole;
  const isStatusIn = statusInArray(trade.status);
  // The notice needs both an ended trade and a deposit marked recoverable; a trade without a
  // deposit gives undefined here and shows nothing.
  const showAlertCurrency =
    isStatusIn(['aborted', 'aborted_fiat', 'cancelled', 'cancelled_automatically']) && fiat_deposit?.recoverable;
  // When the commands are in the footer, the card is left out, so the same buttons do not appear
  // twice.
  const hasFooter = useHasCommandFooter(tradeWithRole);
  const canReopen = role === 'buyer' && isStatusIn(['cancelled', 'cancelled_automatically', 'unpicked']);
  // FunctionalButtons has no command for either role in these states, and the card would be empty.
  const isOver = isStatusIn(['released', 'aborted', 'aborted_fiat']);
  return (
    <>
      {showAlertCurrency && (
        <View style={styles.alert}>
          <AlertSection
            type="warning"
            hideCloseBtn
            content={translate('deposit_will_be_post_processed', { currency: trade.currency })}
          />
        </View>
      )}
      {!isOver && !hasFooter && (
        <Card style={styles.commands}>
          {canReopen && translate('trade_reopen_alert')}
          <FunctionalButtons tradeWithRole={tradeWithRole} />
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({ alert: { marginBottom: 12 }, commands: { gap: 12 } });
