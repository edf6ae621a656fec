/** Pages of block explorers, where everybody can see what an address holds and how a transaction stands. */

interface Explorer {
  address: string;
  transaction: string;
}

const etherscanLike = (site: string): Explorer => ({
  address: `https://${site}/address/`,
  transaction: `https://${site}/tx/`,
});

const byNetwork: Record<string, Explorer> = {
  bsc: etherscanLike('bscscan.com'),
  ethereum: etherscanLike('etherscan.io'),
  polygon: etherscanLike('polygonscan.com'),
  solana: { address: 'https://solscan.io/account/', transaction: 'https://solscan.io/tx/' },
  tron: { address: 'https://tronscan.org/#/address/', transaction: 'https://tronscan.org/#/transaction/' },
};
const ofOwnChain = (coin: string): Explorer => ({
  address: `https://blockchair.com/${coin}/address/`,
  transaction: `https://blockchair.com/${coin}/transaction/`,
});

/** Coins that live on a chain of their own. */
const byCoin: Record<string, Explorer> = {
  ada: ofOwnChain('cardano'),
  atom: etherscanLike('www.mintscan.io/cosmos'),
  avax: etherscanLike('snowtrace.io'),
  bch: ofOwnChain('bitcoin-cash'),
  bnb: byNetwork.bsc as Explorer,
  btc: { address: 'https://mempool.space/address/', transaction: 'https://mempool.space/tx/' },
  doge: ofOwnChain('dogecoin'),
  dot: {
    address: 'https://polkadot.subscan.io/account/',
    transaction: 'https://polkadot.subscan.io/extrinsic/',
  },
  etc: etherscanLike('etc.blockscout.com'),
  eth: byNetwork.ethereum as Explorer,
  link: byNetwork.ethereum as Explorer,
  ltc: ofOwnChain('litecoin'),
  matic: byNetwork.polygon as Explorer,
  sol: byNetwork.solana as Explorer,
  trx: byNetwork.tron as Explorer,
  uni: byNetwork.ethereum as Explorer,
  xlm: {
    address: 'https://stellar.expert/explorer/public/account/',
    transaction: 'https://stellar.expert/explorer/public/tx/',
  },
  xrp: { address: 'https://xrpscan.com/account/', transaction: 'https://xrpscan.com/tx/' },
};

const explorerOf = (coin: string, network?: string | null) =>
  byNetwork[network?.toLowerCase() ?? ''] ?? byCoin[coin.toLowerCase()];

/** The page of an address; a search for it where the coin has no explorer that we know. */
export const addressLink = (address: string, coin: string, network?: string | null) =>
  `${explorerOf(coin, network)?.address ?? 'https://blockchair.com/search?q='}${encodeURIComponent(address)}`;

/** The page of a transaction; null where there is none that we know. */
export function transactionLink(hash: string, coin: string, network?: string | null) {
  const page = explorerOf(coin, network)?.transaction;
  return page ? page + encodeURIComponent(hash) : null;
}
