/*
 * Draws an order card and, on request, the name of its month above it. Whether a month begins is
 * decided by the list, which knows the neighbours.
 */
import { View } from 'react-native';
import { monthOf } from '@/core/dates/monthOf';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VText } from '@/ui/kit/VText';
import type { AmmOrder } from '../../records';
import { VantorixExpressOrder } from '../card/VantorixExpressOrder';

interface Props {
  order: AmmOrder;
  /** It is the first of its month. */
  showGroupLabel?: boolean;
}

/**
 * The timestamp is in seconds and Date takes milliseconds. Without the factor of 1000, 1700000000
 * would be read as a day in January 1970.
 */
export const OrderItemWithGroupLabel = withComponentMemo(
  ({ order, showGroupLabel = false }: Props) => (
    <View style={{ gap: 8 }}>
      {showGroupLabel && (
        <VText heading={2} type="h6">
          {monthOf(new Date(order.created_at_timestamp * 1000))}
        </VText>
      )}
      <VantorixExpressOrder order={order} />
    </View>
  ),
  'OrderItemWithGroupLabel',
);
