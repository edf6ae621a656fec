import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLocationStateParams } from '@/navigation';
import type { AccountKind } from '../accounts/actions';
import { selectAccountsFor } from '../accounts/slice';
import type { FiatWithdrawalDetail } from '../records';
import { fetchLastUsedFiatWithdrawalAccount } from './actions';

/** Where the money goes: as the user chose, else to the account that they added or used last, or to their only one. */
export function useChosenAccount({ currency, withdrawalType }: AccountKind) {
  const dispatch = useDispatch();
  const { fiatWithdrawalDetails, createdAccountId } = useSelector(selectAccountsFor({ currency }));
  // One that was confirmed by the link in a mail was added in another window.
  const { accountId: confirmedId } = useLocationStateParams();
  const [chosenId, choose] = useState<number>();
  const [lastUsedId, setLastUsed] = useState<number>();
  useEffect(() => {
    const callback = (isKnown: boolean, answer: unknown) =>
      setLastUsed(isKnown ? (answer as FiatWithdrawalDetail | null)?.id : undefined);
    dispatch(fetchLastUsedFiatWithdrawalAccount({ currency, withdrawalType, callback }));
  }, [dispatch, currency, withdrawalType]);

  const usable = fiatWithdrawalDetails.filter(({ status }) => status === 'active');
  const likely = [chosenId, createdAccountId, confirmedId, lastUsedId].map(wanted =>
    usable.find(({ id }) => id === wanted),
  );
  return {
    account: likely.find(Boolean) ?? (usable.length === 1 ? usable[0] : undefined),
    chooseAccount: ({ id }: FiatWithdrawalDetail) => choose(id),
  };
}
