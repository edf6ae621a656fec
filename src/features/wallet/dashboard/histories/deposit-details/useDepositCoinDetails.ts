import { useDispatch, useSelector } from 'react-redux';
import { getDepositCoinDetails } from './actions';
import { depositCoinDetails } from './slice';

/** The deposit with this id; nothing while the store still holds another one. */
export function useDepositCoinDetails(id: string) {
  const dispatch = useDispatch();
  const { loading, error, depositCoinItem } = useSelector(depositCoinDetails.select);
  return {
    loading,
    error,
    depositCoinItem: String(depositCoinItem?.id) === id ? depositCoinItem : null,
    loadDepositCoinDetails: () => void dispatch(getDepositCoinDetails.request({ id })),
  };
}
