/*
 * Draws the rows that sum up one order on its details page: the amount paid, the amount received,
 * the executed price and the tax deduction. Every figure comes from the order that is passed in,
 * apart from the estimate, which is handed on to the received row. Rows without a value are left
 * out, and an inactive order has no received row.
 */
import { useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { selectShowPriceBeforeFeeEnabled } from '@/core/env';
import { translate } from '@/i18n';
import type { SwapOrder } from '../../records';
import { hasPaidNothing, paidBy, pairOf } from '../../standing';
import { CoinFigure } from './CoinFigure';
import { ExecutedPriceNotice } from './ExecutedPriceNotice';
import { OrderRow } from './OrderRow';
import { PriceRow } from './PriceRow';
import { ReceivedAmount } from './ReceivedAmount';

interface Props {
  order: SwapOrder;
  estimatedAmount?: Amount | null;
}

/** What was paid, what came for it, and at which price. */
export function SwapDetailsBriefInfo({ order, estimatedAmount }: Props) {
  const pair = pairOf(order);
  const { executed_price, executed_price_after_fee, tds_deduction_amount, tds_deduction_currency } = order;
  // The price after the fee is shown only for a pool order, with this setting off and that price
  // known. In any other case it is `executed_price`, and without that the row is missing.
  const isBeforeFee = useSelector(selectShowPriceBeforeFeeEnabled);
  // The explanation beside it says which one it is.
  const price = (order.is_amm_order && !isBeforeFee && executed_price_after_fee) || executed_price;
  return (
    <>
      <OrderRow label={translate(hasPaidNothing(order) ? 'amount' : 'amount_to_be_paid')}>
        <CoinFigure amount={paidBy(order)} coin={order.source_coin} />
      </OrderRow>
      {!order.is_inactive && <ReceivedAmount order={order} estimatedAmount={estimatedAmount} />}
      {price && (
        <PriceRow
          {...pair}
          label={translate('executed_price')}
          price={price}
          help={
            order.is_amm_order && <ExecutedPriceNotice {...pair} executedPriceAfterFee={executed_price_after_fee} />
          }
        />
      )}
      {tds_deduction_amount && (
        <OrderRow label={translate('transaction_tds_deduction_operation')}>
          <CoinFigure amount={tds_deduction_amount} coin={tds_deduction_currency ?? order.destination_coin} />
        </OrderRow>
      )}
    </>
  );
}
