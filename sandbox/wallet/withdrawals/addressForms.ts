const base58 = '[1-9A-HJ-NP-Za-km-z]';
const ofEthereum = /^0x[\da-f]{40}$/i;
const segwit = (prefix: string) => `${prefix}1[a-z0-9]{11,71}`;

/** What addresses look like, by network, or by coin where it lives on a chain of its own. */
const forms: Record<string, RegExp> = {
  tron: new RegExp(`^T${base58}{33}$`),
  solana: new RegExp(`^${base58}{32,44}$`),
  ethereum: ofEthereum,
  bsc: ofEthereum,
  polygon: ofEthereum,
  btc: new RegExp(`^(${segwit('bc')}|[13]${base58}{25,34})$`),
  ltc: new RegExp(`^(${segwit('ltc')}|[LM3]${base58}{25,34})$`),
  doge: new RegExp(`^[DA9]${base58}{25,34}$`),
  bch: new RegExp(`^((bitcoincash:)?[qp][a-z0-9]{41}|[13]${base58}{25,34})$`),
  xrp: new RegExp(`^r${base58}{24,34}$`),
  trx: new RegExp(`^T${base58}{33}$`),
  sol: new RegExp(`^${base58}{32,44}$`),
  xlm: /^G[A-Z2-7]{55}$/,
  ada: /^(addr1[a-z0-9]{50,110}|[AD][\dA-Za-z]{50,110})$/,
  dot: new RegExp(`^1${base58}{45,48}$`),
  atom: /^cosmos1[a-z0-9]{38}$/,
};

/** Coins whose chain is not named here have addresses like Ethereum's. */
export const isAddressOn = (address: string, network: string) => (forms[network] ?? ofEthereum).test(address);
