import { StyleSheet, View } from 'react-native';
import { monthOf } from '@/core/dates/monthOf';
import { type LoadedList, withLoading } from '@/navigation';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { AmmOrder } from '../../records';
import { NoOrders } from './NoOrders';
import { OrderItemWithGroupLabel } from './OrderItemWithGroupLabel';

interface Props extends LoadedList {
  /** Nothing while they are on their way, and when they could not be loaded. */
  orders: AmmOrder[] | null;
}

/** A page of orders, month by month. It stays mounted while it is empty: it is what asks for the next page. */
export const VantorixExpressOrderList = withLoading({ displayWhileLoading: true })(({ orders, error }: Props) => {
  if (!orders) return error ? null : <Skeleton rows={6} rowHeight={92} />;
  if (orders.length === 0) return <NoOrders />;
  const months = orders.map(order => monthOf(new Date(order.created_at_timestamp * 1000)));
  return (
    <View testID="vantorix-express-order-list" style={styles.list}>
      {orders.map((order, at) => {
        const isNewMonth = months[at] !== months[at - 1];
        return (
          <View key={order.ref} style={isNewMonth && at > 0 && styles.nextMonth}>
            <OrderItemWithGroupLabel order={order} showGroupLabel={isNewMonth} />
          </View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({ list: { gap: 8 }, nextMonth: { marginTop: 16 } });
