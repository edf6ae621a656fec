/*
 * Shows the coin that is locked for the buyer, with a line of reassurance under it that depends on
 * the trade's status. HeadInfoContainer gets an icon but no countdown title, so it draws the coin
 * without a counter.
 */
import { StyleSheet } from 'react-native';
import { getCurrencyIcon } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { factsOf } from '../now/situation';
import type { TradeStatus, TradeWithRole } from '../records';
import { HeadInfoContainer } from './HeadInfoContainer';
import { ShieldLine } from './ShieldLine';

/**
 * Reaches the Icon in StatusCurrency by way of HeadInfoContainer.
 */
const picture = { isImage: true, imagePath: '/coins/' };

/**
 * Just the statuses with words of their own. Any other, such as `unpaid`, falls back to
 * `trade_buyer_is_safe`.
 */
const reasons: Partial<Record<TradeStatus, 'trade_paid_buyer_is_safe' | 'trade_disputed_buyer_is_safe'>> = {
  paid: 'trade_paid_buyer_is_safe',
  disputed: 'trade_disputed_buyer_is_safe',
};

/** What the buyer gets for their money, and why it cannot be lost on the way. */
export function LockedCoin({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { status, coin_currency } = tradeWithRole.trade;
  return (
    <Card testID="locked-coin" style={styles.card}>
      <HeadInfoContainer
        tradeWithRole={tradeWithRole}
        icon={getCurrencyIcon(coin_currency)}
        iconProps={picture}
        headTitle={translate('trade_locked_for_you')}
      />
      <ShieldLine>{translate(reasons[status] ?? 'trade_buyer_is_safe', factsOf(tradeWithRole))}</ShieldLine>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
