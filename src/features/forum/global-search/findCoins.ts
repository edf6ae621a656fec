import { displayCurrencyName, getDisplayPairCurrency, isFiatCurrencyType, toLowerCase } from '@/core/amounts';
import { selectServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import { buildCoinsData, oneDayChange, selectCoinListPopupData } from '@/features/p2p/offers/coin-list';
import { selectDestinations, selectSources } from '@/features/swap/quote/form/state';
import { matches } from '@/ui/base/menu/matches';
import { type Matches, NOT_PRICED, type P2PMatchedCoin, type SwapMatchedCoin } from './records';

interface Searched {
  coin: string;
  /** "BTC/VND", as its row shows it. */
  pair: string;
}

/** What begins with the text comes first: somebody who types "eth" means Ethereum before Tether. */
function find<Item extends Searched>(items: Item[], text: string) {
  const typed = toLowerCase(text.trim());
  const begins = ({ coin, pair }: Item) =>
    toLowerCase(pair).startsWith(typed) || toLowerCase(displayCurrencyName(coin)).startsWith(typed);
  const isMeant = (item: Item) => begins(item) || matches({ label: displayCurrencyName(item.coin), value: '' }, typed);
  return items.filter(isMeant).sort((one, other) => Number(begins(other)) - Number(begins(one)));
}

const toMatches = <Match>(found: [key: string, match: Match][]): Matches<Match> => ({
  matchedCoins: found.map(([key]) => key),
  matchedCoinMapping: Object.fromEntries(found),
});

/** The coins that people trade with each other, with what they cost in the country's money. */
export function findP2PCoins(state: RootState, text: string): Matches<P2PMatchedCoin> {
  const money = selectServerEnv(state, 'current_currency', '');
  const coins = buildCoinsData(selectCoinListPopupData(state)).map(row => ({
    ...row,
    pair: getDisplayPairCurrency(row.coin, money),
  }));
  return toMatches(
    find(coins, text).map(({ coin, price, oneDayChange: change }) => [coin, { price, oneDayChange: change }]),
  );
}

/** Where most swaps lead: to the money of one's country, and to dollars. */
const usualDestinations = (state: RootState) => [toLowerCase(selectServerEnv(state, 'current_currency', '')), 'usdt'];

/** The swaps that begin with the coin. Their prices are asked for when their rows are drawn. */
export function findSwaps(state: RootState, text: string): Matches<SwapMatchedCoin> {
  const pairs = selectSources(state)
    .filter(coin => !isFiatCurrencyType(coin))
    .flatMap(coin => {
      const reachable = selectDestinations(state, coin);
      const usual = usualDestinations(state).filter(one => reachable.includes(one));
      return usual.map(desCoin => ({ coin, desCoin, pair: getDisplayPairCurrency(coin, desCoin) }));
    });
  const { close_prices_7_days: prices } = selectCoinListPopupData(state);
  return toMatches(
    find(pairs, text).map(({ coin, desCoin, pair: coinPair }) => [
      `${coin}_${desCoin}`,
      { coin, desCoin, coinPair, price: NOT_PRICED, oneDayChange: oneDayChange(prices[coin]) },
    ]),
  );
}
