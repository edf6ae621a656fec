import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { arrived } from '../../arrived';
import type { SwapOrder } from '../../records';
import { isFilledOrPartiallyFilled, isOpenOrder } from '../../standing';
import { CoinFigure } from './CoinFigure';
import { FilledFeeAmount, feesOf } from './FilledFeeAmount';
import { OrderRow } from './OrderRow';

interface Props {
  order: SwapOrder;
  estimatedAmount?: Amount | null;
}

/** What has come of an order, or what will probably come. */
export function ReceivedAmount({ order, estimatedAmount }: Props) {
  const { destination_coin: coin } = order;
  if (isFilledOrPartiallyFilled(order))
    return (
      <OrderRow
        // The rest of an open order still comes: this isn't all that its owner gets for what they pay.
        label={translate(isOpenOrder(order) ? 'swap_order_you_got' : 'received_amount')}
        help={feesOf(order).length > 0 && <FilledFeeAmount order={order} />}
      >
        <CoinFigure amount={arrived(order, order.destination_amount ?? 0)} coin={coin} />
      </OrderRow>
    );
  if (!Number(estimatedAmount)) return null;
  const isPoolLimit = order.is_amm_order && order.order_type === 'limit';
  return (
    <OrderRow label={translate('received_amount')} help={isPoolLimit && translate('swap_limit_estimate_explanation')}>
      <CoinFigure isEstimate amount={estimatedAmount} coin={coin} />
    </OrderRow>
  );
}
