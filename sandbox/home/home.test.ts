/*
 * Checks the coin list, the prices and the banners through the sandbox's own endpoints, without
 * naming a user.
 */
import type { CoinRecord, PriceRecord } from '@/features/home/coin-list/records';
import { useExchange } from '../testing';

const exchange = useExchange();

test('the front page lists every coin with a price in the money that was asked for', async () => {
  const ask = exchange.as();
  const { coin_list: coins }: { coin_list: CoinRecord[] } = (await ask('GET', '/api/v1/coin_list?fiat_currency=vnd'))
    .body;
  expect(coins.slice(0, 3).map(({ coin }) => coin)).toEqual(['btc', 'eth', 'usdt']);
  const inVnd = (await ask('GET', '/api/v1/bid_ask_prices?currency_unit=VND')).body.bid_ask_prices;
  const inUsdt = (await ask('GET', '/api/v1/bid_ask_prices?currency_unit=USDT')).body.bid_ask_prices;
  // The list was asked for in `vnd` and the prices in `VND`, so this also holds the two to one
  // spelling of the pairs.
  expect(coins.every(({ coin_pair }) => coin_pair in inVnd)).toBe(true);
  const [vnd, usdt]: PriceRecord[] = [inVnd.btc_vnd, inUsdt.btc_usdt];
  expect(Number(usdt?.ask)).toBeCloseTo(64012.5, 1);
  // 25,000 is a floor for dong to the dollar: a price left in dollars would fail.
  expect(Number(vnd?.ask)).toBeGreaterThan(64012.5 * 25_000);
  expect((await ask('GET', '/api/v1/bid_ask_prices?currency_unit=XYZ')).status).toBe(422);
});

test("the operator's pictures exist in the reader's language", async () => {
  const ask = exchange.as();
  const { body } = await ask('GET', '/api/v1/banners?country_code=vn&language=vi');
  // Follows the address from the record, so record and picture route have to agree.
  expect((await ask('GET', body.first_image_url)).text).toContain('thẻ quà tặng');
  expect((await ask('GET', '/api/v1/banners?country_code=ng&language=en')).body.second_image_url).toBe('');
});
