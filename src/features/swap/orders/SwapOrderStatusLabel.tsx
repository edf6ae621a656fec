import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { getSwapStatusVariant } from '../quote/rules';
import type { SwapOrderStatus } from './records';

/** How an order stands, in a word. */
export const SwapOrderStatusLabel = ({ status }: { status: SwapOrderStatus }) => (
  <Lozenge variant={getSwapStatusVariant(status) ?? 'gray-light'}>{translate(`status_${status}`)}</Lozenge>
);
