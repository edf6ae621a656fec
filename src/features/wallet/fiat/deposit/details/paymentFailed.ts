import type { FiatDeposit } from '../records';

/** Stands before the reason when no payment arrived, or none that could be found. */
const MARKER = '[PAYMENT_FAILED] ';

export const withoutMarker = (explanation: string) => explanation.replace(MARKER, '');

/** Whether the same payment can be tried once more. */
export const canRetry = ({ status, status_explanation = '' }: FiatDeposit) =>
  status === 'cancelled' && status_explanation.startsWith(MARKER);
