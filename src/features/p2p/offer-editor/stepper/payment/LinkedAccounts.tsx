/*
 * Offers the user's linked bank accounts as a way for an offer to be paid. The list lives in the
 * store, and a dispatched load fills it whenever the choice is offered and the page is in front.
 * Picking an account writes two form keys, the method marked as automatic and the client's id;
 * adding one leads to another page.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { linkedAccountName, p2pBankingSlice } from '@/features/wallet/bank-accounts/linked-accounts';
import { loadP2pBanks } from '@/features/wallet/bank-accounts/linked-accounts/actions';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { useTakesLinkedAccount } from '../../useTakesLinkedAccount';
import { useCreateEditOffer } from '../form';
import { AutoBanking } from './AutoBanking';

/** The bank accounts that the user has linked, for those who can. */
export function LinkedAccounts() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { paymentMethod, paymentAccount, withFiatValue, updateKey } = useCreateEditOffer();
  const isOffered = useTakesLinkedAccount(withFiatValue) && paymentMethod.group === 'local_bank';
  const load = () => void dispatch(loadP2pBanks());
  // Whoever linked one meanwhile comes back for it: on the phone this page has stayed drawn.
  const isInFront = useContext(FocusedContext);
  // Without isInFront in the list, an account linked on the other page would not show up on
  // return.
  useEffect(() => {
    if (isOffered && isInFront) load();
  }, [dispatch, isOffered, isInFront]);
  const { clients, error } = useSelector(p2pBankingSlice.select);
  if (!isOffered) return null;
  if (error) return <LoadFailed isPart message={error} onReload={load} />;
  return (
    <AutoBanking
      options={clients.map(one => ({ value: String(one.id), label: linkedAccountName(one) }))}
      selectedOption={paymentMethod.isAutomatic ? paymentAccount.p2p_banking_client_id : undefined}
      onSelect={p2p_banking_client_id => {
        // The id replaces the whole account, so no fields of a typed one stay beside it.
        updateKey('paymentMethod', { ...paymentMethod, isAutomatic: true });
        updateKey('paymentAccount', { p2p_banking_client_id });
      }}
      onAddNew={() => stateGo({ type: 'root.p2pBankingCreate', payload: { action: 'create' } })}
    />
  );
}
