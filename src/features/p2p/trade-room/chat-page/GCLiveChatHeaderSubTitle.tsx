import { StyleSheet, View } from 'react-native';
import { translate, withColon } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import type { LozengeVariant } from '@/ui/base/props';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import type { TradeStatus } from '../records';

const open = ['opening', 'warning-light'] as const;
const cancelled = ['cancelled', 'secondary-light'] as const;

const lozenges: Record<TradeStatus, readonly [key: TextKey, variant: LozengeVariant]> = {
  awaiting: open,
  aborted: open,
  awaiting_fiat: open,
  aborted_fiat: open,
  unpaid: open,
  picked: open,
  paid: open,
  unpicked: cancelled,
  cancelled,
  cancelled_automatically: cancelled,
  disputed: ['trade_dispute', 'danger-light'],
  released: ['completed', 'success-light'],
};

/** How a trade stands, for a chat: the key of its words and the colour around them. */
export const getStatusKeyAndLozengeVariant = (status: string): readonly [key: TextKey, variant: LozengeVariant] =>
  Object.hasOwn(lozenges, status) ? lozenges[status as TradeStatus] : ['unknown', 'primary-light'];

/** Nobody has to do anything in time any more. */
const TIMELESS = [
  'unpicked',
  'cancelled',
  'cancelled_automatically',
  'disputed',
  'released',
  'aborted',
  'aborted_fiat',
];

interface HeaderSubTitleProps {
  tradeStatus: string;
  /** As the trade itself and the lists of trades say it. */
  statusText: string;
  secondsToDeadline?: number;
}

/** How the trade stands and how long there is, above what is said about it. */
export function GCLiveChatHeaderSubTitle({ tradeStatus, statusText, secondsToDeadline }: HeaderSubTitleProps) {
  const [key, variant] = getStatusKeyAndLozengeVariant(tradeStatus);
  return (
    <View style={styles.line}>
      <VText type="l3" color="text500">
        {withColon(translate('trade_status'))}
      </VText>
      <Space size="1x" horizontal />
      <Lozenge size="xs" variant={variant}>
        {statusText || translate(key)}
      </Lozenge>
      <Space size="1x" horizontal />
      {secondsToDeadline !== undefined && !TIMELESS.includes(tradeStatus) && (
        <CountdownTimer size="sm" initialTimeRemaining={secondsToDeadline * 1000} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
});
