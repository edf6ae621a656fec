import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { getSwapStatusVariant } from '../quote/rules';
import type { SwapOrderStatus } from './records';

interface Props {
  status: SwapOrderStatus;
  /** It waits for the price that its owner named. */
  isWaiting?: boolean;
}

/** How an order stands, in a word. */
export const SwapOrderStatusLabel = ({ status, isWaiting }: Props) => (
  <Lozenge variant={getSwapStatusVariant(status) ?? 'gray-light'}>
    {translate(isWaiting ? 'swap_order_step_price' : `status_${status}`)}
  </Lozenge>
);
