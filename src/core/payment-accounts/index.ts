/** The accounts that people are paid to: one rule for their numbers, wherever one is typed. */
export { isAccountNumber, plainAccountNumber } from './accountNumber';
