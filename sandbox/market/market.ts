import Big from 'big.js';
import { makeRandom } from '../core/random';
import { service } from '../core/service';
import { openingPrices, stableCoins } from './coins';
import { driftAt } from './history';
import { currencyOf, perDollar } from './money';

/** What everything is worth, now and before. All other areas of the exchange take their prices from here. */
export interface Market {
  /** Every coin that has a price. */
  coins(): string[];
  /** Whether it has a price at all. */
  has(code: string): boolean;
  /** US dollars for one coin, or for one of a country's money ("vnd") or of its token ("vndk"). */
  usd(coin: string): Big;
  /** What an amount of it is worth in USDT. */
  inUsdt(coin: string, amount: Big.BigSource): Big;
  /** US dollars for one unit of a country's money ("VND"). */
  fiatUsd(currency: string): Big;
  /** For how much people in a country buy ("bid") or sell ("ask") a coin, in their own money. */
  adsRate(country: string, coin: string, side: 'bid' | 'ask'): Big;
  /** US dollars for one coin at a moment, in ms since the epoch. */
  usdAt(coin: string, at: number): number;

  setUsd(coin: string, price: Big.BigSource): void;
  /** Lets prices go up and down by themselves, or keeps them where they are. */
  start(): void;
  stop(): void;
  /** Told which coins have a new price. */
  onMove(listener: (coins: string[]) => void): void;
}

const MOVE_EVERY = 2000;
const COINS_A_MOVE = 4;

/** What people add to the price of the big exchanges when they sell to each other, and take off when they buy. */
const spread = { bid: 0.992, ask: 1.009 };

const inDollars = new Map(Object.entries(perDollar).map(([currency, rate]) => [currency, new Big(1).div(rate)]));

export const marketPrices = service(({ clock, options: { seed } }): Market => {
  const random = makeRandom(seed + 7); // its own chance: how often prices move changes nothing elsewhere
  const opened = clock.now();
  const all = Object.keys(openingPrices);
  const moves = new Map(all.map(coin => [coin, [{ at: opened, price: openingPrices[coin] as number }]]));
  /** Where each price returns to, so that after a day it still looks like that coin's. */
  const homes = new Map(Object.entries(openingPrices));
  const listeners: ((coins: string[]) => void)[] = [];
  let timer: NodeJS.Timeout | undefined;

  const movesOf = (coin: string) => {
    const found = moves.get(coin);
    if (!found) throw new Error(`The market has no price for "${coin}"`);
    return found;
  };
  const priceOf = (coin: string) => (movesOf(coin).at(-1) as { price: number }).price;
  const fiatUsd = (currency: string) => {
    const known = inDollars.get(currency);
    if (!known) throw new Error(`The market does not know the money "${currency}"`);
    return known;
  };
  /** The money that a code names: by its own ("vnd") or as the token that stands for it ("vndk"). */
  const moneyOf = (code: string) =>
    [code, code.replace(/k$/, '')].map(one => one.toUpperCase()).find(one => one in perDollar);
  const usd = (coin: string) => {
    const currency = moneyOf(coin);
    return currency ? fiatUsd(currency) : new Big(priceOf(coin).toPrecision(7));
  };
  const move = (coin: string, price: number) => movesOf(coin).push({ at: clock.now(), price });
  const tell = (coins: string[]) => {
    for (const listener of listeners) listener(coins);
  };

  const moveSome = () => {
    const chosen = new Set(Array.from({ length: COINS_A_MOVE }, () => random.pick(all)));
    for (const coin of chosen) {
      const widest = stableCoins.has(coin) ? 0.0001 : 0.002;
      const wayHome = (homes.get(coin) as number) / priceOf(coin) - 1;
      move(coin, priceOf(coin) * (1 + (random.next() - 0.5) * widest + wayHome * 0.01));
    }
    tell([...chosen]);
  };

  return {
    coins: () => all,
    has: code => moves.has(code) || moneyOf(code) !== undefined,
    usd,
    inUsdt: (coin, amount) => usd(coin).times(amount).div(usd('usdt')),
    fiatUsd,
    adsRate: (country, coin, side) =>
      new Big(
        usd(coin)
          .div(fiatUsd(currencyOf(country)))
          .times(spread[side])
          .toPrecision(14),
      ),
    usdAt(coin, at) {
      if (moneyOf(coin)) return usd(coin).toNumber();
      const known = movesOf(coin);
      if (at >= opened) return (known.findLast(one => one.at <= at) ?? { price: priceOf(coin) }).price;
      const height = stableCoins.has(coin) ? 0.01 : 1;
      const own = all.indexOf(coin) * 100 + seed;
      return (openingPrices[coin] as number) * Math.exp((driftAt(own, at) - driftAt(own, opened)) * height);
    },
    setUsd(coin, price) {
      homes.set(coin, Number(price));
      // What follows the dollar returns to it: then the price is the same in USDT, to the last digit.
      const moved = [coin, ...[...stableCoins].filter(one => one !== coin)];
      for (const one of moved) move(one, homes.get(one) as number);
      tell(moved);
    },
    start() {
      clearInterval(timer);
      // Real seconds, not the sandbox's: a day skipped by hand would else be forty thousand moves.
      timer = setInterval(moveSome, MOVE_EVERY);
      timer.unref();
    },
    stop: () => clearInterval(timer),
    onMove: listener => void listeners.push(listener),
  };
});
