import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { checkExchangeAllowed, useFilteredData } from '../rules';
import { CoinListSelectionDialog, type CoinListSelectionDialogProps, hasMoney } from './CoinListSelectionDialog';

/** What a currency can be chosen for. */
export const ACTION_TYPE = { deposit: 'deposit', withdraw: 'withdraw', history: 'history' } as const;
export type ActionType = keyof typeof ACTION_TYPE;

type Props = Omit<CoinListSelectionDialogProps, 'coinFilterData' | 'searchCoin' | 'setSearchCoin'>;

/** Lets the user choose the wallet for something that they want to do. */
export function WalletCoinSelection(props: Props) {
  const [searchCoin, setSearchCoin] = useState('');
  const delisted = useServerEnv('delisted_coins', []);
  const wallets = useFilteredData(false, '', searchCoin);
  const coinFilterData = wallets.filter(
    ({ currency, currencyType }) =>
      !delisted.includes(currency) &&
      (props.actionType === ACTION_TYPE.history || checkExchangeAllowed(currency, currencyType)),
  );
  // Only what is there can be withdrawn.
  if (props.actionType === ACTION_TYPE.withdraw)
    coinFilterData.sort((one, other) => Number(hasMoney(other)) - Number(hasMoney(one)));
  return <CoinListSelectionDialog {...props} {...{ coinFilterData, searchCoin, setSearchCoin }} />;
}
