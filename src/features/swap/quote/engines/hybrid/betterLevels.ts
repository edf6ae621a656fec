/*
 * Gathers the order book levels that meet a minimum price, directly and through bridge coins, and
 * sums them into one source amount with the fee, one destination amount and one list of steps.
 * Prices are scaled by E18 and count source coin per destination coin, while minPrice counts the
 * other way round. Both walks stop at the first level that is too dear, so they rely on levels
 * sorted from the cheapest up.
 */
import { E18, mulDiv, mulDivRoundingUp, PIPS } from '../fixedPoint';
import { bookKey, calculateBridgeCoin, levelsOf } from '../hops/bookLevels';
import type { OrderBooks, PlannedSwapStep } from '../records';

/** What the levels of order books take and give while their price is good enough, and which levels these are. */
interface Swappable {
  swappableSourceAmount: bigint;
  swappableDestinationAmount: bigint;
  plannedSwapSteps: PlannedSwapStep[];
}

const nothing = (): Swappable => ({ swappableSourceAmount: 0n, swappableDestinationAmount: 0n, plannedSwapSteps: [] });

/** The highest price of a level that a minimum swap price allows; a minimum of 0 allows all. */
const isTooDear = (price: bigint, minPrice: bigint) => minPrice > 0n && price > mulDiv(E18, E18, minPrice);

/** Levels are taken whole: the last one may go beyond the amount. */
export function swappableAmountAboveMinPriceDirectly(
  sourceCoin: string,
  destinationCoin: string,
  minPrice: bigint,
  maxSourceAmount: bigint,
  orderBooks: OrderBooks = {},
) {
  const found = nothing();
  const pair = bookKey({ sourceCoin, destinationCoin });
  for (const { price, amount: destinationAmount } of levelsOf(orderBooks[pair])) {
    // The limit is checked before a level is added: with a limit of 10 and levels costing 6 each,
    // two are taken and the sum is 12.
    if (isTooDear(price, minPrice) || found.swappableSourceAmount >= maxSourceAmount) break;
    const sourceAmount = mulDivRoundingUp(destinationAmount, price, E18);
    found.swappableSourceAmount += sourceAmount;
    found.swappableDestinationAmount += destinationAmount;
    found.plannedSwapSteps.push({
      sourceAmount,
      destinationAmount,
      sourceCoin,
      destinationCoin,
      bridgeCoin: '',
      pair,
      price,
    });
  }
  return found;
}

/** Goes through two books side by side. What a level of the first brings is what one of the second takes. */
export function swappableAmountAboveMinPriceViaBridgeCoin(
  sourceCoin: string,
  destinationCoin: string,
  bridgeCoin: string,
  minPrice: bigint,
  maxSourceAmount: bigint,
  orderBooks: OrderBooks = {},
) {
  const found = nothing();
  const [intoBridge, outOfBridge] = [`${bridgeCoin}_${sourceCoin}`, `${destinationCoin}_${bridgeCoin}`];
  // The walk lowers amounts and shifts levels away, so it needs copies; otherwise one quote would
  // use up the caller's books.
  const [firsts, seconds] = [intoBridge, outOfBridge].map(pair =>
    levelsOf(orderBooks[pair]).map(level => ({ ...level })),
  );
  for (let [first, second] = [firsts?.shift(), seconds?.shift()]; first && second; ) {
    const price = mulDivRoundingUp(first.price, second.price, E18);
    if (isTooDear(price, minPrice) || found.swappableSourceAmount >= maxSourceAmount) break;
    // The bridge coin that the whole second level costs. With 12 on the first level at price 2 and
    // 10 on the second at price 3, 30 is wanted but only 12 is there: 12 crosses, bringing 4 for
    // 24 of the source coin, and 6 stay on the second level.
    const wanted = mulDivRoundingUp(second.amount, second.price, E18);
    const isSecondWhole = wanted <= first.amount;
    const bridged = isSecondWhole ? wanted : first.amount;
    const destinationAmount = isSecondWhole ? second.amount : mulDiv(bridged, E18, second.price);
    const sourceAmount = mulDivRoundingUp(bridged, first.price, E18);
    found.swappableSourceAmount += sourceAmount;
    found.swappableDestinationAmount += destinationAmount;
    // offersOf joins a first step with the one right behind it, so the two must stay adjacent and
    // in this order.
    found.plannedSwapSteps.push(
      {
        sourceAmount,
        destinationAmount: bridged,
        sourceCoin,
        destinationCoin: bridgeCoin,
        bridgeCoin,
        pair: intoBridge,
        price: first.price,
      },
      {
        sourceAmount: bridged,
        destinationAmount,
        sourceCoin: bridgeCoin,
        destinationCoin,
        bridgeCoin,
        pair: outOfBridge,
        price: second.price,
      },
    );
    // At least one of the two levels drops to exactly zero here and is replaced below, which makes
    // the loop end.
    first.amount -= bridged;
    second.amount -= destinationAmount;
    if (first.amount <= 0n) first = firsts?.shift();
    if (second.amount <= 0n) second = seconds?.shift();
  }
  return found;
}

/** Directly and through every bridge coin. The fee comes on top of what the levels take. */
export function swappbleAmountIncludeFeeAboveMinPriceViaAllPossibleBridgeCoin(
  sourceCoin: string,
  destinationCoin: string,
  minPrice: bigint,
  maxSourceAmount: bigint,
  feePips: bigint,
  orderBooks: OrderBooks = {},
) {
  const ways = [
    swappableAmountAboveMinPriceDirectly(sourceCoin, destinationCoin, minPrice, maxSourceAmount, orderBooks),
    ...calculateBridgeCoin(sourceCoin, destinationCoin, orderBooks)
      .filter(bridgeCoin => bridgeCoin !== '')
      .map(bridgeCoin =>
        swappableAmountAboveMinPriceViaBridgeCoin(
          sourceCoin,
          destinationCoin,
          bridgeCoin,
          minPrice,
          maxSourceAmount,
          orderBooks,
        ),
      ),
  ];
  const source = ways.reduce((sum, way) => sum + way.swappableSourceAmount, 0n);
  // The fee is a share of the total, not of the levels' part: at 2500 pips, 997500 gets 2500 on
  // top, a share of 1000000. feePips must stay below PIPS.
  return {
    swappableSourceAmountIncludedFee: source + mulDivRoundingUp(source, feePips, PIPS - feePips),
    swappableDestinationAmount: ways.reduce((sum, way) => sum + way.swappableDestinationAmount, 0n),
    plannedSwapSteps: ways.flatMap(way => way.plannedSwapSteps),
  };
}
