/** How far a loan is from the sale of its collateral. */
export { LoanRisk } from './LoanRisk';
export { percentText } from './percentText';
