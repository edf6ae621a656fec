/*
 * Gathers the investment features into one array, pastInvestments before investmentRequests.
 */
import { pastInvestments } from './pastInvestments';
import { investmentRequests } from './requests';

export const investments = [pastInvestments, investmentRequests];
