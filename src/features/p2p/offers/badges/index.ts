/** Small marks for how an offer is paid and how a trader is graded. */
export { PaymentMethod } from './PaymentMethod';
export { SpeedBadge } from './SpeedBadge';
export { TrustBadge } from './TrustBadge';
