/*
 * Connects the swap form to the store: it reads how the last swap went and whether one is running,
 * and turns a submitted amount into a request.
 */
import { useDispatch, useSelector } from 'react-redux';
import { swapCredits } from '../actions';
import { selectSubmitSwapCreditLoading, selectSubmitSwapCreditStatus } from '../slice';
import { CreditProgramSwapView } from './CreditProgramSwapView';

export function CreditProgramSwapContainer() {
  const dispatch = useDispatch();
  return (
    <CreditProgramSwapView
      status={useSelector(selectSubmitSwapCreditStatus)}
      loading={useSelector(selectSubmitSwapCreditLoading)}
      handleSwapCredits={amount => void dispatch(swapCredits.request(amount))}
    />
  );
}
