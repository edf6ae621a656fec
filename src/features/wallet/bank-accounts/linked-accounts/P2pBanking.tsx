/*
 * Loads the user's linked bank accounts on mount and offers them in a dropdown of a form. The
 * list, the loading flag and the error come from the store, while the chosen id belongs to the
 * parent, which passes it in and hears of changes under `p2p_banking_client_id`.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { linkedAccountName } from './accountNumber';
import { loadP2pBanks } from './actions';
import { p2pBankingSlice } from './slice';

interface P2pBankingProps {
  values: Record<string, string | undefined>;
  errors: Record<string, string | undefined>;
  onChange(field: string, value: string): void;
  disabled?: boolean;
}

/** Chooses one of the bank accounts that the user has linked. */
export function P2pBanking({ values, errors, onChange, disabled }: P2pBankingProps) {
  const dispatch = useDispatch();
  const { clients, loading, error } = useSelector(p2pBankingSlice.select);
  const load = () => void dispatch(loadP2pBanks());
  // `load` is a new function on each render, but the effect depends on `dispatch` alone, so
  // re-rendering doesn't ask again.
  useEffect(load, [dispatch]);

  // An empty list means that no account is linked only once loading and failure are ruled out,
  // hence this order.
  if (loading) return <Skeleton rows={1} rowHeight={44} />;
  if (error) return <LoadFailed isPart message={error} onReload={load} />;
  if (clients.length === 0) return <VText color="text600">{translate('linked_accounts_none')}</VText>;
  return (
    <Dropdown
      testID="linked-account"
      label={translate('linked_account')}
      disabled={disabled}
      error={errors.p2p_banking_client_id}
      value={values.p2p_banking_client_id}
      options={clients.map(one => ({ value: String(one.id), label: linkedAccountName(one) }))}
      onSelect={id => onChange('p2p_banking_client_id', id)}
    />
  );
}
