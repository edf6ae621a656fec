/** The loans that run. */
export { LoansTab } from './LoansTab';
