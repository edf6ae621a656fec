import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import type { SwapOrder } from '../../records';
import { isFilledOrPartiallyFilled } from '../../standing';
import { CoinFigure } from './CoinFigure';
import { FilledFeeAmount, feesOf } from './FilledFeeAmount';
import { OrderRow } from './OrderRow';

interface Props {
  order: SwapOrder;
  estimatedAmount?: Amount | null;
}

/** What has come of an order, or what will probably come. */
export function ReceivedAmount({ order, estimatedAmount }: Props) {
  const label = translate('received_amount');
  const { destination_coin: coin } = order;
  if (isFilledOrPartiallyFilled(order))
    return (
      <OrderRow label={label} help={feesOf(order).length > 0 && <FilledFeeAmount order={order} />}>
        <CoinFigure amount={order.destination_amount} coin={coin} />
      </OrderRow>
    );
  if (!Number(estimatedAmount)) return null;
  const isPoolLimit = order.is_amm_order && order.order_type === 'limit';
  return (
    <OrderRow label={label} help={isPoolLimit && translate('swap_limit_estimate_explanation')}>
      <CoinFigure isEstimate amount={estimatedAmount} coin={coin} />
    </OrderRow>
  );
}
