/*
 * Puts two features into one list, ready to be spread into another.
 */
import { pastLoans } from './pastLoans';
import { fixedLendingRequests } from './requests';

export const fixedLending = [pastLoans, fixedLendingRequests];
