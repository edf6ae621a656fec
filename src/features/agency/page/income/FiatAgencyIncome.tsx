/*
 * Connects the income view to the store by dispatching each of its requests as loadUserIncome.
 */
import { useDispatch } from 'react-redux';
import { type IncomeRequest, loadUserIncome } from './actions';
import { FiatAgencyIncomeView } from './FiatAgencyIncomeView';

export function FiatAgencyIncome() {
  const dispatch = useDispatch();
  return <FiatAgencyIncomeView onLoad={(payload: IncomeRequest) => void dispatch(loadUserIncome(payload))} />;
}
