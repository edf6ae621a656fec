/*
 * Lists the swaps that were found and lets each drawn row ask for its own price. ResultsView hands
 * over keys such as "btc_usdt", by which a row finds its match in the store.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { calculateSwapPrices } from '../actions';
import { NOT_PRICED, ResultScreenName } from '../records';
import { selectSwapMatchedCoin } from '../slice';
import { CoinItemView } from './CoinItemView';
import { ResultsView } from './ResultsView';
import { useResultLink } from './useResultLink';

/** Coins that can be turned into others. */
export const SwapResults = ({ matchedCoins }: { matchedCoins: string[] }) => (
  <ResultsView title="Swap" note={translate('search_swap_note')} matchedCoins={matchedCoins} CoinItem={SwapCoin} />
);

/** Its price is worked out when somebody sees the row. */
function SwapCoin({ coin: key }: { coin: string }) {
  const dispatch = useDispatch();
  const match = useSelector((state: RootState) => selectSwapMatchedCoin(state, key));
  // A key without a match gives empty texts instead of a crash, and the hooks below still run in
  // the same order.
  const { coin = '', desCoin = '', coinPair = '', price, oneDayChange } = match ?? {};
  useEffect(() => {
    // Only NOT_PRICED asks. A pair that turned out to have no price holds undefined, so it does
    // not ask again and again.
    if (match?.price === NOT_PRICED) dispatch(calculateSwapPrices(key));
  }, [dispatch, key, match]);
  const swap = {
    type: 'root.landing',
    payload: { mode: 'swap' },
    query: { currency: coin, destinationCurrency: desCoin },
  };
  return (
    <CoinItemView
      coin={coin}
      label={coinPair}
      desCoin={desCoin}
      price={price}
      priceChange={oneDayChange}
      link={useResultLink(ResultScreenName.SWAP_SCREEN, swap)}
    />
  );
}
