/*
 * Checks which coins may be sent to a saved address, by its currency, its network and the networks
 * the coin travels by.
 */
import { takesCoin } from '.';

const ofEthereum = '0x8617E340B3D01FA5F11F306F4090FD50E238070D';
const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
const ofUsdt = ['tron', 'bsc', 'ethereum'];

// An empty currency means every coin of the network. So eth fits an address saved for ethereum,
// while etc does not: its address looks the same, but onlyNetworkOf names no network for it.
test.each<[string, string, string, string | null, string[] | undefined, boolean]>([
  // One address for all coins of a network is none for those of other chains.
  ['usdt', ofEthereum, '', 'ethereum', ofUsdt, true],
  ['usdt', ofEthereum, '', 'polygon', ofUsdt, false],
  ['eth', ofEthereum, '', 'ethereum', undefined, true],
  ['btc', ofEthereum, '', 'ethereum', undefined, false],
  ['xrp', ofEthereum, '', 'ethereum', undefined, false],
  ['etc', ofEthereum, '', 'ethereum', undefined, false],
  ['trx', ofTron, '', 'tron', undefined, true],
  ['usdt', ofTron, 'usdt', 'tron', ofUsdt, true],
  ['usdt', ofTron, 'usdt', 'ethereum', ofUsdt, false],
  ['etc', ofEthereum, 'etc', null, undefined, true],
  ['eth', ofEthereum, 'etc', null, undefined, false],
])('%s to %s, saved for "%s" on %s', (coin, coin_address, coin_currency, coin_layer, networks, takes) =>
  expect(takesCoin({ coin_address, coin_currency, coin_layer }, coin, networks)).toBe(takes),
);
