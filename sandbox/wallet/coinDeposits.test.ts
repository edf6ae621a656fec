/*
 * Checks deposit addresses and the coins that come to them through the API and the operator's
 * switches. The first two tests replace, take away and create addresses. The last one sends coins
 * and moves the sandbox clock by hand, so each status can be seen without waiting.
 */
import type { CoinAccount } from '@/core/accounts/records';
import type { CoinDeposit } from '@/features/wallet/dashboard/histories/coin-deposits/records';
import { useExchange } from '../testing';

const exchange = useExchange();
const account = async (coin: string, who = 'linh') =>
  (await exchange.as(who)('GET', `/api/v1/coin_accounts/me?coin_currency=${coin}`)).body as CoinAccount;
const addresses = async (coin: string, who?: string) =>
  Object.fromEntries((await account(coin, who)).address_with_type_arr.map(({ type, address }) => [type, address]));

test('each network of a coin has an address of its own, which only its owner can replace', async () => {
  const before = await addresses('usdt');
  expect(Object.keys(before)).toEqual(['tron', 'bsc', 'ethereum', 'polygon', 'solana']);
  const wanted = { coin_currency: 'usdt', address_type: 'tron' };
  expect((await exchange.as('linh')('POST', '/api/v1/coin_accounts/regenerate', wanted)).status).toBe(200);

  const { tron, ...others } = await addresses('usdt');
  // All networks but tron must have kept their address.
  expect(before).toMatchObject(others);
  // The new tron address, linh's five from before and chidi's five: 11 that all have to differ,
  // which also shows that the tron address was really replaced.
  const all = [tron, ...Object.values(before), ...Object.values(await addresses('usdt', 'chidi'))];
  expect(new Set(all).size).toBe(11);
  expect(await addresses('kovra')).toEqual({});
  // Bitcoin has no address on tron, so there is nothing to replace.
  const elsewhere = { coin_currency: 'btc', address_type: 'tron' };
  expect((await exchange.as('linh')('POST', '/api/v1/coin_accounts/regenerate', elsewhere)).status).toBe(422);
});

test('whoever has no address gets one; a network is named where there are several', async () => {
  const path = '/api/v1/coin_accounts/generate_coin_address_for_current_deposit_account';
  // Linh starts with a Bitcoin address, so it has to be taken away before one can be asked for.
  await exchange.operate('take-address', { username: 'linh', coin: 'btc', network: 'btc' });
  expect(await addresses('btc')).toEqual({});
  expect((await exchange.as('linh')('POST', path, { coin_currency: 'btc' })).status).toBe(200);
  expect(await addresses('btc')).toEqual({ btc: expect.stringMatching(/^bc1/) });
  expect((await exchange.as('linh')('POST', path, { coin_currency: 'usdt' })).status).toBe(422);
});

// The balance starts at 412.5. 25 USDT make it 437.5, while 0.99 is below the minimum and leaves
// it alone.
test.each([
  ['25', 'processed', '437.5'],
  ['0.99', 'illegal', '412.5'],
])('%s USDT are seen, confirmed by the network, and end as %s', async (amount, status, balance) => {
  const { clock } = exchange.sandbox;
  const { address } = await exchange.operate('send-coin', { coin: 'usdt', network: 'tron', amount });
  const newest = async () => {
    const { body } = await exchange.as('linh')('GET', `/api/v1/coin_deposits?coin_currency=usdt&address=${address}`);
    return (body as { coin_deposits: CoinDeposit[] }).coin_deposits[0];
  };
  expect(await newest()).toBeUndefined();
  // The coins are seen after 2 seconds, "verifying" 5 seconds later and settled after 10. The
  // clock stops at 3, 8 and 13 seconds, one second past each of these steps.
  clock.advance(3000);
  const seen = await newest();
  expect(seen).toMatchObject({ coin_amount: amount, network: 'tron', status: 'pending' });
  clock.advance(5000);
  expect(await newest()).toMatchObject({ status: 'verifying' });
  expect(await account('usdt')).toMatchObject({ balance: '412.5' });
  clock.advance(5000);
  expect(await account('usdt')).toMatchObject({ balance });

  const path = `/api/v1/coin_deposits/${seen?.id}`;
  expect((await exchange.as('linh')('GET', path)).body).toMatchObject({ status, tx_hash: seen?.tx_hash });
  // Somebody else's deposit is answered like one that doesn't exist.
  expect((await exchange.as('chidi')('GET', path)).status).toBe(404);
});
