/*
 * Draws the block of recent orders: a heading with a link to the history, whatever the caller has
 * to say about the list, the order cards, and a button when there are more. It loads nothing and
 * cuts nothing, so what it is given is what appears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import type { AmmOrder } from '../../records';
import { VantorixExpressOrder } from '../card/VantorixExpressOrder';

interface Props {
  /**
   * Already cut to the number to be shown; the cards appear in this order, keyed by id.
   */
  recentOrders: AmmOrder[];
  /**
   * True when more orders were loaded than are shown, for example 4 loaded and 3 shown.
   */
  hasMore: boolean;
  /** What has to be said about the list. */
  children: ReactNode;
}

/**
 * One target for both the link in the heading and the button below, so the two cannot lead to
 * different places.
 */
const history = { type: 'root.vantorixExpress.history' };

export const RecentOrdersView = withComponentMemo(({ recentOrders, hasMore, children }: Props) => {
  const stateGo = useStateGo();
  return (
    <View testID="vantorix-express-recent-orders" style={styles.block}>
      <View style={styles.head}>
        <VText heading={2} type="h6">
          {translate('vantorix_express_recent_orders')}
        </VText>
        <View style={styles.link}>
          <RootLink isTarget to={history}>
            {translate('express_history')}
          </RootLink>
          <Icon name="transaction-history" size={16} color="primaryA" />
        </View>
      </View>
      {children}
      {recentOrders.map(order => (
        <VantorixExpressOrder key={order.id} order={order} />
      ))}
      {hasMore && (
        <Button
          fullWidth
          type="light"
          size="small"
          backgroundColor="white"
          borderColor="gray200"
          titleProps={{ color: 'text800' }}
          title={translate('view_all')}
          onPress={() => stateGo(history)}
        />
      )}
    </View>
  );
}, 'RecentOrdersView');

const styles = StyleSheet.create({
  block: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
