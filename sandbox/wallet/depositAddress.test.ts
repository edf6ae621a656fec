/*
 * Makes an address for each coin on each of its networks and runs it through the app's own check,
 * so that generator and check can't drift apart.
 */
import { isCoinAddress } from '@/features/wallet/coin/address-check';
import { makeRandom } from '../core/random';
import { coinCurrencyConfig, coinSettings } from '../environment/coins';
import { depositAddress } from './depositAddress';

test('the addresses that the exchange gives out pass the check of its own forms', () => {
  const random = makeRandom(1);
  // A coin without listed networks is still tried once, with its usual one.
  const ways = coinSettings.depositable_and_withdrawable_coins?.flatMap(coin =>
    (coinCurrencyConfig.coin_to_layers?.[coin] ?? [undefined]).map(layer => ({ coin, layer })),
  );
  const wrong = ways?.filter(({ coin, layer }) => {
    // What follows the question mark is a tag, not part of the address.
    const [address = ''] = depositAddress(coin, random, layer).split('?');
    return !isCoinAddress(address, coin, layer);
  });
  expect(wrong).toEqual([]);
});
