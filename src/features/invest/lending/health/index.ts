/** How far a loan is from the sale of its collateral. */
export { LoanCard } from './LoanCard';
export { LoanRisk } from './LoanRisk';
export { percentText } from './percentText';
export { RiskBar } from './RiskBar';
export { statusColors } from './statusColors';
