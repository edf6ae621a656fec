import { type Amount, exactly } from '@/core/amounts/decimals';

/**
 * Amounts and prices of the pools as whole numbers: the decimal number times 10^18. They are exact however large they
 * are, and each division says which way it rounds.
 */

export const ZERO = 0n;
export const ONE = 1n;
export const MaxUint256 = (1n << 256n) - 1n;
export const E18 = 1_000_000_000_000_000_000n;
/** A fee in pips counts millionths of what is paid in. */
export const PIPS = 1_000_000n;

const DECIMALS = 18;
const ROUND_DOWN = 0;

/** What is no number counts as 0: without an amount there is nothing to quote. Further decimals are cut. */
export function encodeE18(value: Amount | null | undefined) {
  const text = exactly(value)?.toFixed(DECIMALS, ROUND_DOWN) ?? '0';
  return BigInt(text.replace('.', ''));
}

/** The decimal text, without zeros at its end. */
export function decodeE18(value: bigint) {
  const digits = String(value < 0n ? -value : value).padStart(DECIMALS + 1, '0');
  const text = `${digits.slice(0, -DECIMALS)}.${digits.slice(-DECIMALS)}`.replace(/\.?0+$/, '');
  return value < 0n ? `-${text}` : text;
}

/** Nobody divides by 0 here on purpose: a price of nothing comes from broken data, and gives nothing. */
export const mulDiv = (a: bigint, b: bigint, denominator: bigint) => (denominator ? (a * b) / denominator : 0n);

export function mulDivRoundingUp(a: bigint, b: bigint, denominator: bigint) {
  if (!denominator) return 0n;
  const product = a * b;
  return product / denominator + (product % denominator ? 1n : 0n);
}

type Maybe = bigint | null | undefined;

/** Of two numbers that may be absent; absent when both are. */
function ofBoth(choose: (a: bigint, b: bigint) => bigint) {
  function one(a: bigint, b: Maybe): bigint;
  function one(a: Maybe, b: bigint): bigint;
  function one(a: Maybe, b: Maybe): bigint | null;
  function one(a: Maybe, b: Maybe) {
    return a == null || b == null ? (a ?? b ?? null) : choose(a, b);
  }
  return one;
}

export const maxOf = ofBoth((a, b) => {
  if (b <= a) return a;
  return b;
});
export const minOf = ofBoth((a, b) => {
  if (b <= a) return b;
  return a;
});
export const sumOf = ofBoth((a, b) => a + b);

export const sum = (amounts: bigint[]) => amounts.reduce((total, amount) => total + amount, 0n);
