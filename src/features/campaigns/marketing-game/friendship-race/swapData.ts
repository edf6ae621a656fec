/**
 * Supplies the texts for the four steps and the currency written after a reward; a country without
 * an entry gets this USDT set. RaceSteps prints them as they stand. The currency brings its own
 * leading space where one is wanted: 150,000 becomes "150,000đ" with one set and "150,000 USDT"
 * with another.
 */
const everywhere = {
  level1: 'Swap 5 USDT - 39 USDT',
  level2: 'Swap 40 USDT - 199 USDT',
  level3: 'Swap 200 USDT - 399 USDT',
  level4: 'Swap above 400 USDT',
  currency: ' USDT',
};

/** How much friends swap for each step, as the campaign writes it, and what stands behind a reward. */
const swapData: Partial<Record<string, typeof everywhere>> = {
  vn: {
    level1: 'Swap 100.000đ - 999.000đ',
    level2: 'Swap 1.000.000đ - 4.999.000đ',
    level3: 'Swap 5.000.000đ - 9.999.000đ',
    level4: 'Swap trên 10.000.000đ',
    currency: 'đ',
  },
  ng: {
    level1: 'From 50.000 NGN to 19.999 NGN',
    level2: '20.000 NGN to 99.999 NGN',
    level3: '100.000 NGN to 199.999 NGN',
    level4: '200.000 NGN and above',
    currency: ' NGN',
  },
  za: {
    level1: 'From 500 ZAR to 999 ZAR',
    level2: '1000 ZAR to 3,999 ZAR',
    level3: '4000 ZAR to 19,999 ZAR',
    level4: '20,000 ZAR and above',
    currency: ' ZAR',
  },
};

export const swapDataOf = (country: string) => swapData[country] ?? everywhere;
