import { reportError } from '@/core/analytics';
import { MaxUint256, ONE, ZERO } from '../../quote/engines';
import { MAX_SQRT_RATIO, MAX_TICK, MIN_SQRT_RATIO, POWERS_OF_2, Q32 } from './constants';

/** 2^128 divided by the root price of tick 2^k, to the nearest whole number: one for each binary digit of a tick. */
const MULTIPLIERS = [
  '0xfffcb933bd6fad37aa2d162d1a594001',
  '0xfff97272373d413259a46990580e213a',
  '0xfff2e50f5f656932ef12357cf3c7fdcc',
  '0xffe5caca7e10e4e61c3624eaa0941cd0',
  '0xffcb9843d60f6159c9db58835c926644',
  '0xff973b41fa98c081472e6896dfb254c0',
  '0xff2ea16466c96a3843ec78b326b52861',
  '0xfe5dee046a99a2a811c461f1969c3053',
  '0xfcbe86c7900a88aedcffc83b479aa3a4',
  '0xf987a7253ac413176f2b074cf7815e54',
  '0xf3392b0822b70005940c7a398e4b70f3',
  '0xe7159475a2c29b7443b29c7fa6e889d9',
  '0xd097f3bdfd2022b8845ad8f792aa5825',
  '0xa9f746462d870fdf8a65dc1f90e061e5',
  '0x70d869a156d2a1b890bb3df62baf32f7',
  '0x31be135f97d08fd981231505542fcfa6',
  '0x9aa508b5b7a84e1c677de54f3e99bc9',
  '0x5d6af8dedb81196699c329225ee604',
  '0x2216e584f5fa1ea926041bedfe98',
  '0x48a170391f7dc42444e8fa2',
];

/** Bad input is a fault of the caller: it is reported, and there is no value. */
function refuse(message: string) {
  reportError(new Error(message));
  return null;
}

const mulShift = (value: bigint, multiplier: string) => (value * BigInt(multiplier)) >> 128n;

/** The place of the highest set bit. */
export function mostSignificantBit(x: bigint) {
  if (x <= ZERO) return refuse('mostSignificantBit: x must be greater than 0');
  if (x > MaxUint256) return refuse('mostSignificantBit: x must be less than MaxUint256');
  let rest = x;
  let bit = 0;
  for (const [power, bound] of POWERS_OF_2) {
    if (rest < bound) continue;
    rest >>= BigInt(power);
    bit += power;
  }
  return bit;
}

/** The root price of a tick. */
export function getSqrtRatioAtTick(tick: number) {
  if (!Number.isInteger(tick)) return refuse('tick must be integer');
  const absTick = Math.abs(tick);
  if (absTick > MAX_TICK) return refuse('absTick must be smaller or equal to Max_Tick');
  const needed = MULTIPLIERS.filter((_, bit) => absTick & (1 << bit));
  const below = needed.reduce(mulShift, ONE << 128n);
  const ratio = tick > 0 ? MaxUint256 / below : below;
  return ratio / Q32 + (ratio % Q32 > ZERO ? ONE : ZERO);
}

/** How many ticks one power of two of a root price is, times 2^64. */
const LOG_STEP = 255738958999603826347141n;
/** How far the logarithm below can be off, down and up. */
const ERROR_DOWN = 3402992956809132418596140100660247210n;
const ERROR_UP = 291339464771989622907027621153398088495n;
const ROUNDS = 14;

/** The highest tick whose root price is not above this one. */
export function getTickAtSqrtRatio(sqrtPriceX96: bigint) {
  if (typeof sqrtPriceX96 !== 'bigint') return refuse('sqrtPriceX96 must be a BigInt');
  if (sqrtPriceX96 < MIN_SQRT_RATIO) return refuse('sqrtPriceX96 must be greater than or equal to MinSqrtRatio');
  if (sqrtPriceX96 >= MAX_SQRT_RATIO) return refuse('sqrtPriceX96 must be smaller than MaxSqrtRatio');
  const ratio = sqrtPriceX96 << 32n;
  const bit = mostSignificantBit(ratio);
  if (bit === null) return null;

  // Each squaring brings one more binary digit of the logarithm.
  let rest = bit >= 128 ? ratio >> BigInt(bit - 127) : ratio << BigInt(127 - bit);
  let log2 = BigInt(bit - 128) << 64n;
  for (let round = 0; round < ROUNDS; round++) {
    rest = (rest * rest) >> 127n;
    const digit = rest >> 128n;
    log2 |= digit << BigInt(63 - round);
    rest >>= digit;
  }
  const log = log2 * LOG_STEP;
  const low = Number((log - ERROR_DOWN) >> 128n);
  const high = Number((log + ERROR_UP) >> 128n);
  if (low === high) return low;
  const highest = getSqrtRatioAtTick(high);
  return highest !== null && highest <= sqrtPriceX96 ? high : low;
}
