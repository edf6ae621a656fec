/*
 * Buys usdt with vnd for one user until the daily limit stops it, and shows what frees the limit
 * again: time, or an order that came to nothing. The default source marks an order as one that
 * counts; null makes it a plain swap.
 */
import { useExchange } from '../../testing';

const exchange = useExchange();

const buy = (source_amount: string, source: string | null = 'vantorix_express') =>
  exchange.as('hoa')('POST', '/api/v1/amm_orders', {
    ...{ source, source_coin: 'vnd', destination_coin: 'usdt', source_amount },
    estimated_destination_amount: '0.01',
  });

test('who has shown no documents buys in one step up to their limit, however many orders they make of it', async () => {
  await exchange.operate('deposit', { username: 'hoa', currency: 'vnd', amount: '90000000' });
  expect((await buy('15000000')).status).toBe(200);
  const refused = await buy('15000000');
  expect(refused.status).toBe(422);
  expect(refused.body.message).toMatch(/24 hours|24 giờ/);
  expect((await buy('15000000', null)).status).toBe(200); // a plain swap has no such limit

  // The limit looks back 24 hours from now, so after 25 the first order is outside of it.
  exchange.sandbox.clock.advance(25 * 60 * 60_000);
  expect((await buy('15000000')).status).toBe(200);
});

test('an order that was given back leaves the limit as it was', async () => {
  await exchange.operate('deposit', { username: 'hoa', currency: 'vnd', amount: '90000000' });
  await exchange.operate('next-swap', { outcome: 'rejected' });
  expect((await buy('15000000')).status).toBe(200);
  // Covers the three seconds until the rejection; an order still pending would count.
  exchange.sandbox.clock.advance(5000);
  expect((await buy('15000000')).status).toBe(200);
});
