/** What the trade room brings to the store for the warnings before a trade. */
export { onMarkWarningAsSeen } from './routine';
