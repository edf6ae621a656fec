import { useDispatch } from 'react-redux';
import type { LivenessVerification } from '../records';
import { CheckStanding } from '../step/CheckStanding';
import { fetchResultVerify } from './actions';

interface LivenessResultWaitingProps {
  verification: LivenessVerification;
  challengeToken: string;
}

/** How the check stands, for somebody who went on with it on this device. */
export function LivenessResultWaiting({ verification, challengeToken }: LivenessResultWaitingProps) {
  const dispatch = useDispatch();
  return <CheckStanding verification={verification} ask={() => dispatch(fetchResultVerify(challengeToken))} />;
}
