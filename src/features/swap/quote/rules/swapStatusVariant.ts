import type { SwapOrderStatus } from '../../orders/records';

const variants = {
  pending: 'warning-light',
  placing: 'warning-light',
  executing: 'warning-light',
  stopping: 'warning-light',
  verifying: 'warning-light',
  filled: 'success-light',
  partial_filled: 'success-light',
  rejected: 'danger-light',
  cancelled: 'cancel-light',
} as const;

type Variant = (typeof variants)[SwapOrderStatus];

/** The colours in which a swap order's status is shown; none for a status that we don't know. */
export const getSwapStatusVariant = (status?: string): Variant | undefined => variants[status as SwapOrderStatus];
