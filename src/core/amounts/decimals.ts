import Big from 'big.js';

/** An amount as the servers send it and as forms hold it. */
export type Amount = number | string;

/** Own settings, so that nobody else's change the results here. */
const Exact = Big();
Exact.DP = 30;

/** The amount as an exact decimal; nothing when it is no number. */
export function exactly(value: Amount | null | undefined): Big | undefined {
  if (value == null || Number.isNaN(value)) return undefined; // common in lists, where an exception takes long
  try {
    return new Exact(value as Amount);
  } catch {
    return undefined;
  }
}

const calculate = (operands: Amount[], rule: (a: Big, b: Big) => Big) => {
  const exact = operands.map(exactly);
  return exact.every(one => one !== undefined) ? exact.reduce(rule).toNumber() : Number.NaN;
};

// Whatever is no number makes the result no number. So does a division by zero: there is no such price.
export const add = (a: Amount, b: Amount) => calculate([a, b], (x, y) => x.plus(y));
export const subtract = (a: Amount, b: Amount) => calculate([a, b], (x, y) => x.minus(y));
export const multiply = (...operands: [Amount, ...Amount[]]) => calculate(operands, (x, y) => x.times(y));
export const divide = (a: Amount, b: Amount) =>
  exactly(b)?.eq(0) ? Number.NaN : calculate([a, b], (x, y) => x.div(y));

/** Cut, so that nobody is promised more than there is; `roundUp` is for what has to be paid. */
export const withPrecision = (value: Amount, precision: number, { roundUp = false } = {}) =>
  exactly(value)
    ?.round(precision, roundUp ? Big.roundUp : Big.roundDown)
    .toNumber() ?? Number.NaN;
