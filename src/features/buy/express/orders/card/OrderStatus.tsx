/*
 * Shows how an order stands and when it was created, on one line that wraps when the two don't fit
 * side by side.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate, withColon } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VText } from '@/ui/kit/VText';
import type { AmmOrder } from '../../records';
import { StatusBadge } from './StatusBadge';

interface Props {
  status?: AmmOrder['status'];
  /** Unix seconds. */
  createdAt?: number;
}

/**
 * The time is read as seconds and printed as day, month, hour and minute, without a year. A
 * missing createdAt counts as 0, which is the Unix epoch. A missing status is passed on as it is,
 * and StatusBadge then falls back to a grey badge.
 */
export const OrderStatus = withComponentMemo(
  ({ status, createdAt = 0 }: Props) => (
    <View testID="vantorix-express-order-status-view" style={styles.line}>
      <View style={styles.status}>
        <VText type="l4" color="text500">
          {withColon(translate('status'))}
        </VText>
        <StatusBadge status={status} />
      </View>
      <VText type="l4" color="text500">
        {`${beforeValue(translate('created_at'))}${dayjs.unix(createdAt).format('DD/MM HH:mm')}`}
      </VText>
    </View>
  ),
  'OrderStatus',
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
