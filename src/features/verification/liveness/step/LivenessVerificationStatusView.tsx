/*
 * Ties CheckStanding to the store. Unless the status is 'error', the waiting view calls ask on its
 * timer, and each call fetches the current verification again.
 */
import { useDispatch } from 'react-redux';
import { fetchCurrentLivenessVerification } from '../actions';
import type { LivenessVerification } from '../records';
import { CheckStanding } from './CheckStanding';

/** How the check of the user's own face stands. */
export function LivenessVerificationStatusView({ verification }: { verification?: LivenessVerification | null }) {
  const dispatch = useDispatch();
  return <CheckStanding verification={verification} ask={() => dispatch(fetchCurrentLivenessVerification())} />;
}
