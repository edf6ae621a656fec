/** What currencies are worth now, and how far that is from the sale of a loan's collateral. */
export { ClosingDistance } from './ClosingDistance';
export { useUnitPrice } from './useUnitPrice';
