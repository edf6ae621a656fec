/** What one coin costs in US dollars when the sandbox opens. */
export const openingPrices: Record<string, number> = {
  btc: 64012.5,
  eth: 3121.4,
  usdt: 1,
  usdc: 1,
  bnb: 584.2,
  sol: 148.6,
  xrp: 0.5231,
  doge: 0.1247,
  ada: 0.3984,
  trx: 0.1192,
  ltc: 71.85,
  bch: 372.1,
  dot: 6.214,
  link: 14.02,
  avax: 27.35,
  matic: 0.5526,
  xlm: 0.0918,
  uni: 7.846,
  atom: 6.531,
  etc: 23.04,
  kovra: 0.0514,
  qelta: 0.1836,
  artuvotokenid1: 4.2,
  artuvotokenid2: 1.5,
  artuvotokenid3: 2,
  artuvotokenid4: 36,
  artuvotokenid9: 5,
};

/** These follow the dollar: they hardly move. */
export const stableCoins = new Set(['usdt', 'usdc']);
