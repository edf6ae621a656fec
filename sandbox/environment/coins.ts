import Big from 'big.js';
import type { CoinCurrencyConfig, ServerEnv } from '@/core/env/records';
import { openingPrices } from '../market/coins';
import { tokenDecimals, walletDollars } from './money';

/** A chain of its own, or one that carries coins of others too. */
const networks: Record<string, { chain_name: string; layer_name?: string; feeInDollars: number }> = {
  tron: { chain_name: 'Tron', layer_name: 'TRC20', feeInDollars: 1 },
  bsc: { chain_name: 'BNB Smart Chain', layer_name: 'BEP20', feeInDollars: 0.3 },
  ethereum: { chain_name: 'Ethereum', layer_name: 'ERC20', feeInDollars: 3 },
  polygon: { chain_name: 'Polygon', feeInDollars: 0.2 },
  solana: { chain_name: 'Solana', feeInDollars: 0.3 },
};

interface Coin {
  name: string;
  symbol?: string;
  /** Networks that it can be sent by, the usual one first; none for a coin that lives on its own chain. */
  layers?: string[];
  /** What its own chain takes for a transfer. */
  feeInDollars?: number;
  /** In percent of what is sent, instead of a fixed fee. */
  feePercentage?: number;
  /** When its last decimal would be worth more than a cent without this. */
  decimals?: number;
}

/** Traded between people. */
const p2pCoins: Record<string, Coin> = {
  btc: { name: 'Bitcoin', symbol: '₿', feeInDollars: 6, decimals: 8 },
  eth: { name: 'Ethereum', symbol: 'Ξ', feeInDollars: 3 },
  usdt: { name: 'Tether', symbol: '₮', layers: ['tron', 'bsc', 'ethereum', 'polygon', 'solana'] },
  usdc: { name: 'USD Coin', layers: ['solana', 'polygon', 'bsc', 'ethereum'], feePercentage: 0.1 },
  bnb: { name: 'BNB' },
  xrp: { name: 'XRP' },
  ltc: { name: 'Litecoin', symbol: 'Ł' },
  doge: { name: 'Dogecoin', symbol: 'Ð' },
  trx: { name: 'TRON' },
};

/** Held, swapped and invested in, but not traded between people. */
const altcoins: Record<string, Coin> = {
  sol: { name: 'Solana' },
  ada: { name: 'Cardano', symbol: '₳' },
  matic: { name: 'Polygon' },
  dot: { name: 'Polkadot' },
  link: { name: 'Chainlink' },
  avax: { name: 'Avalanche' },
  bch: { name: 'Bitcoin Cash' },
  xlm: { name: 'Stellar' },
  uni: { name: 'Uniswap' },
  atom: { name: 'Cosmos' },
  etc: { name: 'Ethereum Classic' },
  kovra: { name: 'Kovra' },
  qelta: { name: 'Qelta', layers: ['bsc'] },
};

/** Pieces of creative projects. They are owned, but no list of the coin configuration has them: else pages would swap them. */
const projects = { 1: 'Rain Radio', 2: 'Ferry 41', 3: 'The Ninth Lantern', 4: 'A Year of Salt', 9: 'Artuvo 9' };
const nftNames = Object.fromEntries(Object.entries(projects).map(([id, name]) => [`artuvotokenid${id}`, name]));
export const nfts = Object.keys(nftNames);

const coins = { ...p2pCoins, ...altcoins };
const codes = Object.keys(coins);

/** Whatever is no country's money. */
export const ownableCoins = [...codes, ...nfts];

const byCoin = <Value>(value: (coin: Coin, code: string) => Value) =>
  Object.fromEntries(Object.entries(coins).map(([code, coin]) => [code, value(coin, code)]));

const price = (code: string) => openingPrices[code] ?? 1;

/** The coin's digits are fine enough for a cent. */
const decimalsOf = ({ decimals }: Coin, code: string) =>
  decimals ?? Math.max(2, Math.ceil(Math.log10(price(code) / 0.01)));

/** So much of the coin as the dollars buy, rounded up to one digit. */
const worth = (dollars: Big, coin: Coin, code: string) =>
  dollars.div(price(code)).prec(1, Big.roundUp).round(decimalsOf(coin, code), Big.roundUp).toFixed();

/** Every way of sending a coin, under "btc" or "usdt_tron", and what the network takes for it in dollars. */
const transfers = Object.entries(coins).flatMap(([code, coin]) =>
  coin.layers
    ? coin.layers.map(layer => ({ key: `${code}_${layer}`, code, coin, fee: networks[layer]?.feeInDollars ?? 1 }))
    : [{ key: code, code, coin, fee: coin.feeInDollars ?? 0.5 }],
);
const byTransfer = (dollars: (networkFee: Big) => Big) =>
  Object.fromEntries(transfers.map(({ key, code, coin, fee }) => [key, worth(dollars(new Big(fee)), coin, code)]));

const withLayers = Object.entries(coins).flatMap(([code, { layers }]) => (layers ? [{ code, layers }] : []));
const reference = (code: string) => (code === 'usdt' ? 'usdt_USDTUSD' : `binance_${code.toUpperCase()}USD`);

export const coinCurrencyConfig: Omit<CoinCurrencyConfig, 'domain' | 'not_coin_modes'> = {
  coin_currencies: codes,
  p2p_coins: Object.keys(p2pCoins),
  altcoin_currencies: Object.keys(altcoins),
  simplex_coins: ['btc', 'eth', 'usdt', 'ltc'],
  coin_names: {
    ...byCoin(({ name }) => name),
    ...nftNames,
    ...Object.fromEntries(Object.keys(tokenDecimals).map(token => [token, token.toUpperCase()])),
  },
  coin_to_layers: Object.fromEntries(withLayers.map(({ code, layers }) => [code, layers])),
  precision_digits: {
    ...byCoin(decimalsOf),
    ...tokenDecimals,
    ...Object.fromEntries(nfts.map(nft => [nft, 0])),
  },
  coefficient: { ...byCoin((_, code) => price(code)), ...walletDollars },
  coin_usd_codes: byCoin((_, code) => (code === 'usdt' || code === 'usdc' ? code : '')),
  symbols: Object.fromEntries(Object.entries(coins).flatMap(([code, { symbol }]) => (symbol ? [[code, symbol]] : []))),
  min_deposits: byTransfer(() => new Big(1)),
  min_withdrawals: byTransfer(networkFee => networkFee.times(3)),
};

/** What pools trade, by pool. */
export const ammPools = {
  btc_usdt: { token0: 'btc', token1: 'usdt' },
  eth_usdt: { token0: 'eth', token1: 'usdt' },
  bnb_usdt: { token0: 'bnb', token1: 'usdt' },
  sol_usdt: { token0: 'sol', token1: 'usdt' },
  eth_btc: { token0: 'eth', token1: 'btc' },
  // The money in people's wallets, by its own code: "usdt_vnd".
  ...Object.fromEntries(
    Object.keys(tokenDecimals)
      .map(token => token.slice(0, -1))
      .map(money => [`usdt_${money}`, { token0: 'usdt', token1: money }]),
  ),
};

export const coinSettings: ServerEnv = {
  coin_currency: 'btc',
  altcoin_currencies: [...Object.keys(altcoins), ...nfts],
  depositable_and_withdrawable_coins: codes.filter(code => code !== 'kovra'),
  delisted_coins: [],
  major_coins: ['btc', 'eth', 'usdt'],
  default_layers: Object.fromEntries(withLayers.map(({ code, layers }) => [code, layers[0] as string])),
  layer_to_names: Object.fromEntries(
    Object.entries(networks).map(([code, { chain_name, layer_name }]) => [code, { chain_name, layer_name }]),
  ),
  deposit_fees: {},
  withdraw_fees: byTransfer(networkFee => networkFee),
  // The same under the coin and under each of its networks: pages look in either place.
  withdrawal_fee_percentages: Object.fromEntries(
    transfers.flatMap(({ key, code, coin: { feePercentage = 0 } }) =>
      feePercentage ? [code, key].map(one => [one, feePercentage] as const) : [],
    ),
  ),
  coin_restrictions: {},
  default_exchanges: {
    ...Object.fromEntries(ownableCoins.map(code => [code, reference(code)])),
    // Money in a wallet is worth what its token is.
    ...Object.fromEntries(
      Object.keys(tokenDecimals).flatMap(token => [
        [token, reference(token)],
        [token.slice(0, -1), reference(token)],
      ]),
    ),
  },
  reference_exchanges: byCoin((_, code) => [[reference(code), code === 'usdt' ? 'Tether' : 'Binance']]),
  extra_decimals: 2,
  btc_rate: price('btc'),
  simplex_fiat_currency: 'USD',
  simplex_prices: Object.fromEntries(
    ['btc', 'eth', 'usdt', 'ltc'].map(code => [code, new Big(price(code)).times(1.045).round(2).toFixed()]),
  ),
  invest_counter_coin: 'usdt',
  available_amm_pools: ammPools,
  amm_swapper_version_fe: '4',
};
