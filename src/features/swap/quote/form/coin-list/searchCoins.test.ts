/*
 * Runs the option builder and the search together over three coins, with the test market opened
 * first, and compares the codes left, order included.
 */
import { openSwapMarket } from '@/testing/swapMarket';
import { generateCoinsToSwapOptions, searchCoinByCurrencyAndName } from './searchCoins';

test.each([
  ['dong', ['vnd']],
  [' ETH ', ['eth']],
  ['', ['btc', 'eth', 'vnd']],
  ['nothing', []],
])('a search for "%s" finds money by what people call it, and coins by their code', (keyword, found) => {
  openSwapMarket();
  const coinList = generateCoinsToSwapOptions(['btc', 'eth', 'vnd']);
  expect(searchCoinByCurrencyAndName({ coinList, keyword }).map(({ currency }) => currency)).toEqual(found);
});
