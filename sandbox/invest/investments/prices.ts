/*
 * Works out what a trade would bring by walking through the levels of the order book. Money goes
 * through the asks and comes out as coins; coins go through the bids and come out as USDT. The
 * results are estimates for the callers: no level is used up by asking.
 */
import type Big from 'big.js';
import { service } from '../../core/service';
import { type Market, marketPrices } from '../../market';
import { type Level, ladderSides } from '../../market/levels';
import { cut, Exact } from '../../swap/coins';

const costOf = ({ amount, price }: Level) => new Exact(amount).times(price);

/** Takes one level after the other. Beyond the last one somebody always trades at its price. */
function sell(levels: Level[], coins: Big) {
  let [rest, got] = [coins, new Exact(0)];
  for (const [at, level] of levels.entries()) {
    // With bids for 1 at 100 and 5 at 90, selling 10 gives 100 + 9 × 90 = 910. Without any levels
    // the result is 0.
    const part = at === levels.length - 1 || rest.lt(level.amount) ? rest : level.amount;
    got = got.plus(part.times(level.price));
    rest = rest.minus(part);
  }
  return got;
}

function buy(levels: Level[], money: Big) {
  let [rest, got] = [money, new Exact(0)];
  for (const [at, level] of levels.entries()) {
    // The rest is money here, so a level is measured by its cost. With asks of 1 at 100 and 5 at
    // 110, 210 buys 1 + 1 = 2 coins.
    const part = at === levels.length - 1 || rest.lt(costOf(level)) ? rest : costOf(level);
    got = got.plus(part.div(level.price));
    rest = rest.minus(part);
  }
  return got;
}

const toBuy = (market: Market, coin: string, money: Big) => cut(buy(ladderSides(market, coin).asks, money), coin);
const toSell = (market: Market, coin: string, coins: Big) => cut(sell(ladderSides(market, coin).bids, coins), 'usdt');

/** What usdt buys of a coin now, and what coins are sold for. */
export const pricesNow = service(sandbox => {
  const market = marketPrices(sandbox);
  return {
    buys: (coin: string, money: Big) => toBuy(market, coin, money),
    sellsFor: (coin: string, coins: Big.BigSource) => toSell(market, coin, new Exact(coins)),
  };
});
