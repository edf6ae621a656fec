import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { maskBankNumber } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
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
  useEffect(load, [dispatch]);

  if (loading) return <Skeleton rows={1} rowHeight={44} />;
  if (error) return <LoadFailed isPart message={error} onReload={load} />;
  if (clients.length === 0) return <VText color="text600">{translate('linked_accounts_none')}</VText>;
  return (
    <Dropdown
      testID="linked-account"
      label={translate('payment_method_p2p_banking')}
      disabled={disabled}
      error={errors.bank_name ?? errors.bank_account_number}
      value={clients.find(one => one.bank_account_number === values.bank_account_number)?.id}
      options={clients.map(one => ({
        value: one.id,
        label: `${one.bank_name} ${maskBankNumber(one.bank_account_number)}`,
      }))}
      onSelect={id => {
        const chosen = clients.find(one => one.id === id);
        onChange('bank_name', chosen?.bank_name ?? '');
        onChange('bank_account_number', chosen?.bank_account_number ?? '');
      }}
    />
  );
}
