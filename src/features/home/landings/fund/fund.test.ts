/*
 * Checks how groupCoins cuts a list, with one letter standing for each coin.
 */
import { groupCoins } from './groupCoins';

// Ten letters go in and only eight come out. Joining turns the missing second coin of the last
// pair into nothing, hence 'g'.
test.each([
  ['all eight', 'abcdefghij', ['abcd', 'efgh'], ['ab', 'cd', 'ef', 'gh']],
  ['a last one that stands alone', 'abcdefg', ['abcd', 'efg'], ['ab', 'cd', 'ef', 'g']],
  ['none at all', '', ['', ''], []],
])('coins stand in two halves, and in pairs: %s', (_, codes, halves, pairs) => {
  const { mirrorEightCoins, mirrorTwoCoins } = groupCoins([...codes]);
  expect(mirrorEightCoins.map(coins => coins.join(''))).toEqual(halves);
  expect(mirrorTwoCoins.map(coins => coins.join(''))).toEqual(pairs);
});
