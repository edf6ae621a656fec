/** Whether an address can exist at all. One with a mistyped letter takes coins as well, and nobody gets them back. */
import { fromBase58, isBase58Check, RIPPLE_BASE58 } from './base58';
import { isPlainBech32, isSegwit } from './bech32';
import { isEthereumAddress } from './ethereum';
import { isCashAddress, isPolkadotAddress, isStellarAddress } from './otherChains';

type Check = (address: string) => boolean;

const isOfTron: Check = address => isBase58Check(address, [0x41]);
const isOfSolana: Check = address => fromBase58(address)?.length === 32; // it has no checksum

const byNetwork: Record<string, Check> = {
  tron: isOfTron,
  solana: isOfSolana,
  ethereum: isEthereumAddress,
  bsc: isEthereumAddress,
  polygon: isEthereumAddress,
};

/** Coins that live on a chain of their own. */
const byCoin: Record<string, Check> = {
  btc: address => isSegwit(address, 'bc') || isBase58Check(address, [0x00, 0x05]),
  ltc: address => isSegwit(address, 'ltc') || isBase58Check(address, [0x30, 0x32]),
  doge: address => isBase58Check(address, [0x1e, 0x16]),
  bch: address => isCashAddress(address) || isBase58Check(address, [0x00, 0x05]),
  xrp: address => isBase58Check(address, [0x00], RIPPLE_BASE58),
  trx: isOfTron,
  sol: isOfSolana,
  ada: address => isPlainBech32(address, 'addr'),
  atom: address => isPlainBech32(address, 'cosmos'),
  dot: isPolkadotAddress,
  xlm: isStellarAddress,
  ...Object.fromEntries(['eth', 'etc', 'bnb', 'matic', 'link', 'uni', 'avax'].map(coin => [coin, isEthereumAddress])),
};

/** Of a coin that we know nothing about, any text without a gap may be one. */
export const isCoinAddress = (address: string, coin: string, network?: string | null) =>
  (byNetwork[network ?? ''] ?? byCoin[coin] ?? (text => /^\S+$/.test(text)))(address);

/** The network of a coin that travels by one alone; none where it has the coin's own name. */
export const onlyNetworkOf = (coin: string): string | undefined => onlyNetworks[coin];
const onlyNetworks: Record<string, string> = {
  trx: 'tron',
  eth: 'ethereum',
  link: 'ethereum',
  uni: 'ethereum',
  bnb: 'bsc',
  matic: 'polygon',
  sol: 'solana',
};

/** Many wallets share one address of these coins. The number beside it, a tag or memo, says whose the coins are. */
export const takesTag = (coin?: string) => ['xrp', 'xlm', 'atom'].includes(coin ?? '');

/** Ripple's tags are numbers of 32 bits. What others take beside an address may be any text. */
export const isTag = (tag: string, coin?: string) =>
  coin !== 'xrp' || (/^\d{1,10}$/.test(tag) && Number(tag) < 2 ** 32);

/** An address that was saved for one coin; with an empty currency for every coin of its network. */
interface SavedFor {
  coin_address: string;
  coin_currency: string;
  coin_layer?: string | null;
}

/** Whether a coin that travels by these networks, or by none but its own, arrives at an address. */
export function takesCoin(
  { coin_address, coin_currency, coin_layer }: SavedFor,
  coin: string,
  networks: string[] = [],
) {
  if (coin_currency && coin_currency !== coin) return false;
  if (networks.length > 0)
    return networks.some(one => (!coin_layer || coin_layer === one) && isCoinAddress(coin_address, coin, one));
  // Ethereum's addresses look like those of its copies, but no coin gets from one of these networks to another.
  return (coin_currency !== '' || coin_layer === onlyNetworkOf(coin)) && isCoinAddress(coin_address, coin);
}
