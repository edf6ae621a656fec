/*
 * Builds the columns of the user's order list, with figures worked out in orderFigures for
 * purchases and sales alike. The cancel button hands its order to the callback and sends nothing
 * itself.
 */
import { View } from 'react-native';
import { formatCoinAmount, formatUniAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import type { SwapOrder } from '@/features/swap/orders/records';
import { SwapOrderStatusLabel } from '@/features/swap/orders/SwapOrderStatusLabel';
import { isExecutingLimitOrder } from '@/features/swap/orders/standing';
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { TableColumn } from '../table/TableView';
import { getFinalPrice, getOrderQuantity, getPartDone } from './orderFigures';

/** What the user sees of each order. One that still waits for its price can be cancelled. */
export const orderColumns = (nftName: string, cancel: (order: SwapOrder) => void): TableColumn<SwapOrder>[] => [
  {
    key: 'price',
    title: `${translate('price')} (USDT)`,
    flex: 1.2,
    // A filled order shows what was really paid: 72.28 USDT for 2 NFTs gives 36.14, even with a
    // limit of 45.
    render: order => (
      <View>
        <VText bold>{formatCoinAmount(getFinalPrice(order), 'usdt', { showDash: true })}</VText>
        <VText type="l5" color="text500">
          {formatDateTime(order.created_at_timestamp)}
        </VText>
      </View>
    ),
  },
  {
    key: 'quantity',
    title: 'NFT',
    flex: 0.8,
    // A limit order that is filled in part shows both numbers, such as 146 out of 500; otherwise
    // the whole quantity stands alone.
    render: order => {
      const all = formatUniAmount(getOrderQuantity(order), nftName, { showDash: true });
      const done = getPartDone(order);
      return <VText>{done === undefined ? all : `${formatUniAmount(done, nftName)} / ${all}`}</VText>;
    },
  },
  {
    key: 'status',
    title: '',
    // The order's ref is part of the button's accessible name, since the visible title is the same
    // in every row that has one.
    render: order =>
      isExecutingLimitOrder(order) ? (
        <Button
          type="light"
          size="extra-small"
          title={translate('cancel')}
          accessibilityLabel={`${beforeValue(translate('cancel'))}${order.ref}`}
          onPress={() => cancel(order)}
        />
      ) : (
        <SwapOrderStatusLabel status={order.status} />
      ),
  },
];
