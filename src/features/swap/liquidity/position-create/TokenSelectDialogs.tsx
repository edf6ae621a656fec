/*
 * Shows the two dialogs in which the coins of a pair are picked from the listed pools. Whether
 * they are open is kept in the form's context, where TokenAmountInput sets it; the pair goes to
 * the parent through choose.
 */
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { SelectDialog } from '@/ui/classic/SelectDialog';
import type { ListedPool } from '../records';
import { useAmmPositionCreate } from './AmmPositionCreateContext';

interface Props {
  availablePools: ListedPool[];
  pool: ListedPool;
  choose(pair: { token0: string; token1: string }): void;
}

const itemOf = (coin: string) => ({
  value: coin,
  label: <CoinIconWithText icon={coin}>{displayCurrency(coin)}</CoinIconWithText>,
  testID: `coin-${coin}`,
});

/** Only what has a pool can be chosen: first any coin, then what it is paired with. */
export function TokenSelectDialogs({ availablePools, pool, choose }: Props) {
  const state = useAmmPositionCreate();
  // A coin can be the first one of several pools, say btc/usdt and btc/eth, and the set lists it
  // once.
  const first = new Set(availablePools.map(({ token0 }) => token0));
  const second = availablePools.filter(({ token0 }) => token0 === pool.token0).map(({ token1 }) => token1);
  return (
    <>
      <SelectDialog
        title={translate('pool_choose_coin')}
        isOpened={state.token0SelectDialogOpened}
        onClose={() => state.setToken0SelectDialogOpened(false)}
        items={[...first].map(itemOf)}
        value={pool.token0}
        onSelect={token0 => {
          state.setToken0SelectDialogOpened(false);
          // The second coin is passed on unchanged, even if no listed pool pairs it with the new
          // first one, so choose has to cope with such a pair.
          choose({ token0, token1: pool.token1 });
        }}
      />
      <SelectDialog
        title={translate('pool_choose_coin')}
        isOpened={state.token1SelectDialogOpened}
        onClose={() => state.setToken1SelectDialogOpened(false)}
        items={second.map(itemOf)}
        value={pool.token1}
        onSelect={token1 => {
          state.setToken1SelectDialogOpened(false);
          // Here the pair comes straight from a listed pool.
          choose({ token0: pool.token0, token1 });
        }}
      />
    </>
  );
}
