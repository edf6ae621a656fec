import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { maskBankNumber } from '@/core/payment-accounts';
import { selectUserP2pBankingEnabled } from '@/core/session';
import { p2pBankingSlice } from '@/features/wallet/bank-accounts/linked-accounts';
import { loadP2pBanks } from '@/features/wallet/bank-accounts/linked-accounts/actions';
import { useCreateEditOffer } from '../form';
import { AutoBanking } from './AutoBanking';

/** The bank accounts that the user has linked, for those who can. */
export function LinkedAccounts() {
  const dispatch = useDispatch();
  const { paymentMethod, paymentAccount, updateKey } = useCreateEditOffer();
  const isOffered = useSelector(selectUserP2pBankingEnabled) && paymentMethod.group === 'local_bank';
  useEffect(() => {
    if (isOffered) dispatch(loadP2pBanks());
  }, [dispatch, isOffered]);
  const { clients } = useSelector(p2pBankingSlice.select);
  if (!isOffered || clients.length === 0) return null;
  return (
    <AutoBanking
      options={clients.map(({ bank_name, bank_account_number: value }) => ({
        value,
        label: `${bank_name} ${maskBankNumber(value)}`,
      }))}
      selectedOption={paymentMethod.isAutomatic ? paymentAccount.bank_account_number : undefined}
      onSelect={bank_account_number => {
        const bank_name = clients.find(one => one.bank_account_number === bank_account_number)?.bank_name ?? '';
        updateKey('paymentMethod', { ...paymentMethod, isAutomatic: true });
        updateKey('paymentAccount', { bank_name, bank_account_number });
      }}
    />
  );
}
