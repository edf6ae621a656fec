/*
 * Checks which networks an address fits by its form, and how closed networks are told from closed
 * coins. The cases rest on the market that is opened before each of them.
 */
import { openWalletMarket } from '@/testing/wallet';
import { detectCoinChainAndLayer, detectCoinLayer, detectPossibleCoinLayers, isCoinRestricted } from '.';

// Withdrawals are closed for usdt on one network, deposits of btc as a whole: the first takes a
// map by network, the second a plain list.
beforeEach(() =>
  openWalletMarket({
    layer_to_names: { tron: { chain_name: 'Tron', layer_name: 'TRC20' } },
    coin_restrictions: { withdrawal: { tron: ['usdt'] }, deposit: ['btc'] },
  }),
);

const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
const ofEthereum = '0x52908400098527886E0F7030069857D2E4169EE7';

// One hex digit too many fits no form, and the "bc1" address contains 0 and l, which base58 leaves
// out.
test.each([
  [ofTron, ['tron']],
  [ofEthereum, ['ethereum', 'bsc']],
  [`${ofEthereum}0`, []],
  ['bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq', []],
  ['', []],
])('%s can be on %j', (address, layers) => {
  expect(detectPossibleCoinLayers(address, 'usdt')).toEqual(layers);
  expect(detectPossibleCoinLayers(address)).toEqual(layers);
});

test('an address names its network', () => {
  // The form fits ethereum and bsc alike; the first in the coin's order is taken.
  expect(detectCoinLayer(ofEthereum, 'usdt')).toBe('ethereum');
  expect(detectCoinChainAndLayer(ofTron, 'usdt')).toBe('Tron (TRC20)');
  expect(detectCoinLayer(ofTron, 'btc')).toBeUndefined();
});

test('a network can be closed for a coin while its others are open', () => {
  expect(isCoinRestricted('usdt', 'withdrawal', 'tron')).toBe(true);
  expect(isCoinRestricted('usdt', 'withdrawal', 'bsc')).toBe(false);
  expect(isCoinRestricted('usdt', 'withdrawal')).toBe(false);
  expect(isCoinRestricted('btc', 'deposit')).toBe(true);
});
