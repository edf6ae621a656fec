/*
 * Follows one user's wallet through the requests that show it, while the ledger and the market are
 * changed directly in between.
 */
import { marketPrices } from '../market';
import { useExchange } from '../testing';

const exchange = useExchange();

test('an account tells what is free, what waits and what the day brought', async () => {
  const { users, ledger } = exchange.sandbox;
  const market = marketPrices(exchange.sandbox);
  const linh = exchange.as('linh');
  const ask = async (url: string) => (await linh('GET', url)).body;

  // Freezing moves coins from available to frozen and leaves the total alone: 412.5 - 12.5 = 400.
  ledger.freeze(users.named('linh').id, 'usdt', '12.5', { type: 'trade', ref: 'T1' });
  expect(await ask('/api/v1/coin_accounts/me?coin_currency=usdt')).toMatchObject({
    balance: '412.5',
    available_balance: '400',
    frozen_balance: '12.5',
  });
  // Newest first, and exactly these two: the freeze shows up as a negative amount.
  expect((await ask('/api/v1/coin_transactions?coin_currency=usdt')).coin_transactions).toMatchObject([
    { details_key: 'transaction_trade_operation', trade_ref: 'T1', amount: '-12.5' },
    { details_key: 'transaction_coin_deposit_operation', amount: '412.5' },
  ]);

  // 0.0142031 BTC, and each costs a thousand dollars more than when they came
  market.setUsd('btc', market.usd('btc').plus(1000));
  // 0.0142031 × 1000 = 14.2031, shown with two decimals.
  expect(await ask('/api/v1/coin_accounts/me?coin_currency=btc')).toMatchObject({ one_day_pnl_in_usd: '14.20' });
});
