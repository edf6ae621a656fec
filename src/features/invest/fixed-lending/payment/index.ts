/** One loan, with what its owner can do for it: pay it back, or make it safer. */
export { LoanPage } from './LoanPage';
