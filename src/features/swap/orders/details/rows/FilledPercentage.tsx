import { formatUniAmount } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { mapMatchedPresentColor } from '../../matchedColor';
import type { SwapOrder } from '../../records';
import { filledPercentage } from '../../standing';
import { OrderRow } from './OrderRow';

/** How much of the order has been exchanged: "100.00 USDT (40%)". */
export const FilledPercentage = ({ order }: { order: SwapOrder }) => (
  <OrderRow label={translate('matched')}>
    <VText bold align="right">
      {formatUniAmount(order.filled_amount, order.source_coin, { unitFormat: 'unit' })}
      <VText color={mapMatchedPresentColor(order.status)}>{` (${inPercent(filledPercentage(order))})`}</VText>
    </VText>
  </OrderRow>
);
