/** The form for a bank account of the user's: one that they pay from, or are paid out to. */
export { AccountSheet } from './AccountSheet';
