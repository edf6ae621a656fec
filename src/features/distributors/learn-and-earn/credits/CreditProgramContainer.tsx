/*
 * Feeds the earned points to their view: `useCreditList` turns slice and actions into its props.
 */
import { fetchListEarnedCredits } from './actions';
import { CreditProgramView } from './CreditProgramView';
import { creditProgram } from './slice';
import { useCreditList } from './useCreditList';

export const CreditProgramContainer = () => (
  <CreditProgramView {...useCreditList(creditProgram, fetchListEarnedCredits)} />
);
