/*
 * Checks how long the page waits for its first offers, with and without a market already drawn.
 */
import { isMarketDrawn } from '@/platform/splash';
import { server } from '@/testing/server';
import { askForFirstOffers, firstOffersArrived } from './firstOffers';

jest.mock('@/platform/splash', () => ({ isMarketDrawn: jest.fn() }));

test.each([
  ['whoever reads the offers that the server drew keeps them until the own ones are there', true],
  ['whoever has nothing to read sees the page before its offers', false],
])('%s', async (_, isDrawn) => {
  jest.mocked(isMarketDrawn).mockReturnValue(isDrawn);
  let isAnswered = false;
  // The flag at 1150 lies between the longest wait of 1000 and the answer at 1200, so it is true
  // only if the answer itself was awaited.
  server.answers('/api/v1/offers', { offers: [] }, { delay: 1200 });
  setTimeout(() => {
    isAnswered = true;
  }, 1150);
  askForFirstOffers('btc');
  await firstOffersArrived();
  expect(isAnswered).toBe(isDrawn);
});
