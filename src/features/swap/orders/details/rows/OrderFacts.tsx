/*
 * Gathers the rows of an order in a card and lets the order's own fields decide which appear. The
 * caller works out the estimate and the swap back and passes them in; the other rows read the
 * order or, for the market price, look it up themselves.
 */
import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { Facts } from '@/ui/shared/Facts';
import type { SwapOrder } from '../../records';
import { isExecutingLimitOrder, pairOf } from '../../standing';
import type { SwapBack } from '../../swap-back';
import { AmountChanged } from './AmountChanged';
import { FilledPercentage } from './FilledPercentage';
import { MarketPrice } from './MarketPrice';
import { OrderRow } from './OrderRow';
import { PriceRow } from './PriceRow';
import { SwapDetailsBriefInfo } from './SwapDetailsBriefInfo';

interface Props {
  order: SwapOrder;
  /** What will probably come of it. */
  expected?: Amount | null;
  /**
   * Left out, the row with the gain or loss isn't drawn.
   */
  back?: SwapBack;
}

/** What is to be known of an order at a glance. */
export function OrderFacts({ order, expected, back }: Props) {
  // `status_explanation` is used as a key for `translate`, not as text to be shown as it is.
  const { limit_price, status, status_explanation: reason } = order;
  return (
    <Card>
      <Facts>
        <SwapDetailsBriefInfo order={order} estimatedAmount={expected} />
        {limit_price && <PriceRow {...pairOf(order)} label={translate('order_type_your_price')} price={limit_price} />}
        {isExecutingLimitOrder(order) && <MarketPrice order={order} />}
        {status !== 'filled' && <FilledPercentage order={order} />}
        {back && <AmountChanged back={back} sourceCoin={order.source_coin} />}
        {reason && <OrderRow label={translate('reason')}>{translate(reason)}</OrderRow>}
      </Facts>
    </Card>
  );
}
