import { translate } from '@/i18n';
import { getSwapStatusVariant } from '@/swap/quote/rules';
import { Lozenge } from '@/ui/components/Lozenge';
import type { SwapOrderStatus } from './records';

/** How an order stands, in a word. */
export const SwapOrderStatusLabel = ({ status }: { status: SwapOrderStatus }) => (
  <Lozenge variant={getSwapStatusVariant(status) ?? 'gray-light'}>{translate(`status_${status}`)}</Lozenge>
);
