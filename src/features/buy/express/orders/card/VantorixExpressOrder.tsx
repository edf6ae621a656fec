/*
 * Shows an order as a card that can be pressed, with the exchange above and the status with its
 * time below. Fields of the order are renamed here to the props of the two parts, and a press
 * passes the order's ref on to the detail route.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useStateGo } from '@/core/location';
import { useArrivalOf } from '@/features/swap/orders/useArrivalOf';
import { isTouched } from '@/ui/base/pressState';
import { COLORS } from '@/ui/kit/config/colors';
import type { AmmOrder } from '../../records';
import { OrderStatus } from './OrderStatus';
import { OrderTransaction } from './OrderTransaction';

/** One order of a list; a press opens its page. */
export function VantorixExpressOrder({ order }: { order: AmmOrder }) {
  const { ref: orderRef, status, created_at_timestamp: createdAt } = order;
  const stateGo = useStateGo();
  // useArrivalOf is called in the middle of the markup. It is still a hook and must run on each
  // render, so it can't be moved behind a condition or into a callback.
  return (
    <Pressable
      testID="vantorix-express-order"
      role="link"
      onPress={() => stateGo({ type: 'root.vantorixExpress.detail', payload: { orderRef } })}
      style={state => [styles.card, isTouched(state) && styles.touched]}
    >
      <OrderTransaction
        srcAmount={order.source_amount}
        srcCoin={order.source_coin}
        desAmount={useArrivalOf(order, order.destination_amount)}
        desCoin={order.destination_coin}
      />
      <OrderStatus {...{ status, createdAt }} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  touched: { backgroundColor: COLORS.violet40 },
});
