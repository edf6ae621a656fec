import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserP2pBankingEnabled } from '@/core/session';
import { linkedAccountName, p2pBankingSlice } from '@/features/wallet/bank-accounts/linked-accounts';
import { loadP2pBanks } from '@/features/wallet/bank-accounts/linked-accounts/actions';
import { useCreateEditOffer } from '../form';
import { AutoBanking } from './AutoBanking';

/** The bank accounts that the user has linked, for those who can. */
export function LinkedAccounts() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { paymentMethod, paymentAccount, updateKey } = useCreateEditOffer();
  const isOffered = useSelector(selectUserP2pBankingEnabled) && paymentMethod.group === 'local_bank';
  useEffect(() => {
    if (isOffered) dispatch(loadP2pBanks());
  }, [dispatch, isOffered]);
  const { clients } = useSelector(p2pBankingSlice.select);
  if (!isOffered) return null;
  return (
    <AutoBanking
      options={clients.map(one => ({ value: String(one.id), label: linkedAccountName(one) }))}
      selectedOption={paymentMethod.isAutomatic ? paymentAccount.p2p_banking_client_id : undefined}
      onSelect={p2p_banking_client_id => {
        updateKey('paymentMethod', { ...paymentMethod, isAutomatic: true });
        updateKey('paymentAccount', { p2p_banking_client_id });
      }}
      onAddNew={() => stateGo({ type: 'root.p2pBankingCreate', payload: { action: 'create' } })}
    />
  );
}
