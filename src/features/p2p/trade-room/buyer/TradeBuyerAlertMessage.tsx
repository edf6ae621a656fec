/*
 * Shows the buyer at most one group of alerts. A banned seller in a locked trade comes first and
 * replaces what the caller passed in; otherwise the caller's own content is shown, if there is
 * any. The words for a dispute are exported, so that the caller and the banned case say the same.
 */
import { type ComponentProps, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { getTradePhaseByTradeStatus } from '../model/status';
import { lacksReceipt } from '../now/ownTask';
import type { TradeRecord } from '../records';

interface TradeBuyerAlertProps {
  trade?: TradeRecord;
  hiddenAlert?: boolean;
  /** What is said when the seller is in good standing. */
  contentNoBanned?: { type: ComponentProps<typeof AlertSection>['type']; content?: ReactNode };
}

/**
 * Depends on whether the receipt is still lacking.
 */
export const warningInDispute = (trade: TradeRecord) =>
  translate(lacksReceipt(trade) ? 'trade_disputed_buyer_warning' : 'trade_disputed_only_here');

/** What the buyer must know beside what they have to do. */
export const TradeBuyerAlertMessage = memo(function TradeBuyerAlertMessage({
  trade,
  hiddenAlert = false,
  contentNoBanned,
}: TradeBuyerAlertProps) {
  if (!trade || hiddenAlert) return null;
  // This branch returns before contentNoBanned is read, so it has to add the warning about a
  // dispute itself. A ban outside the locked phase falls through to the caller's content.
  if (trade.is_seller_banned && getTradePhaseByTradeStatus(trade.status) === 'locked')
    return (
      <View style={styles.alerts}>
        <AlertSection
          type="info"
          hideIcon
          hideCloseBtn
          content={translate('trade_seller_banned', { seller: trade.seller_username })}
        />
        {trade.status === 'disputed' && (
          <AlertSection type="warning" hideIcon hideCloseBtn content={warningInDispute(trade)} />
        )}
      </View>
    );
  // Content may also be `false`, which TradeBuyerPerspective passes while there is no dispute; no
  // empty alert is drawn then.
  if (!contentNoBanned?.content) return null;
  return (
    <View style={styles.alerts}>
      <AlertSection type={contentNoBanned.type} hideIcon hideCloseBtn content={contentNoBanned.content} />
    </View>
  );
});

const styles = StyleSheet.create({ alerts: { gap: 12, marginBottom: 12 } });
