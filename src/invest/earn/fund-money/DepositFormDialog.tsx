import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { translate } from '@/i18n';
import { AmountDialog } from './AmountDialog';
import type { FormDialogProps } from './useMoney';

/** At most what is free in the wallet. Until that is known, the servers decide. */
export function DepositFormDialog(props: FormDialogProps) {
  const coin = props.fund.coin_currency;
  const dispatch = useDispatch();
  useEffect(() => void dispatch(fetchCoinAccount({ coinCurrency: coin })), [dispatch, coin]);
  return (
    <AmountDialog
      {...props}
      title={translate('deposit')}
      maximum={useCoinAccount(coin)?.available_balance}
      maximumLabel={translate('available')}
    />
  );
}
