/** Nobody says "Tether" or "USD Coin": what stands for a dollar goes by its code. */
export const goesByCode = (coin: string) => /usd/i.test(coin);
