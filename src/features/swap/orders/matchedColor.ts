import type { AnyColor } from '@/ui/base/palette';
import type { SwapOrderStatus } from './records';

const colors: Partial<Record<SwapOrderStatus, AnyColor>> = {
  pending: 'yellow500',
  placing: 'yellow500',
  executing: 'yellow500',
  partial_filled: 'yellow500',
  filled: 'green500',
  rejected: 'red500',
  cancelled: 'gray300',
};

/** The colour of how much of an order was exchanged; the text's own for any other status. */
export const mapMatchedPresentColor = (status: string) => colors[status as SwapOrderStatus];
