import { useSelector } from 'react-redux';
import { getDisplayPairCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useBidAskAdsRate } from '@/core/market';
import type { RootState } from '@/core/store';
import { ResultScreenName } from '../records';
import { selectP2PMatchedCoin } from '../slice';
import { CoinItemView } from './CoinItemView';
import { useResultLink } from './useResultLink';

/** A coin at the price for which people sell it here. */
export function P2PCoin({ coin }: { coin: string }) {
  const { price, oneDayChange } = useSelector((state: RootState) => selectP2PMatchedCoin(state, coin)) ?? {};
  // The first rates may arrive after the search, and others follow.
  const { ask } = useBidAskAdsRate(undefined, coin);
  const money = useServerEnv('current_currency', '');
  return (
    <CoinItemView
      coin={coin}
      label={getDisplayPairCurrency(coin, money)}
      desCoin={money}
      price={Number(ask) || price}
      priceChange={oneDayChange}
      link={useResultLink(ResultScreenName.P2P_LANDING_SCREEN, {
        type: 'root.landing',
        payload: { mode: coin || 'btc' },
      })}
    />
  );
}
