/*
 * Feeds the spent points to the detail view, through the same hook that serves the earned ones.
 */
import { fetchListSpentCredits } from '../actions';
import { creditProgramDetails } from '../slice';
import { useCreditList } from '../useCreditList';
import { CreditProgramDetailView } from './CreditProgramDetailView';

export const CreditProgramDetailContainer = () => (
  <CreditProgramDetailView {...useCreditList(creditProgramDetails, fetchListSpentCredits)} />
);
