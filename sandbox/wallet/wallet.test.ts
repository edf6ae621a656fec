import { openExchange } from '../exchange';

test('an account tells what is free, what waits and what the day brought', async () => {
  const start = Date.parse('2026-03-01');
  const { sandbox, close } = await openExchange({ port: 0, seed: 1, start, env: 'test', pages: 'none' });
  const { users, market, ledger, api } = sandbox;
  market.stop();
  const cookie = `session=${users.signIn(users.named('linh'))}`;
  const ask = async (url: string) => (await api.inject({ url, headers: { cookie } })).json();

  ledger.freeze(users.named('linh').id, 'usdt', '12.5', { type: 'trade', ref: 'T1' });
  expect(await ask('/api/v1/coin_accounts/me?coin_currency=usdt')).toMatchObject({
    balance: '412.5',
    available_balance: '400',
    frozen_balance: '12.5',
  });
  expect((await ask('/api/v1/coin_transactions?coin_currency=usdt')).coin_transactions).toMatchObject([
    { details_key: 'transaction_trade_operation', trade_ref: 'T1', amount: '-12.5' },
    { details_key: 'transaction_coin_deposit_operation', amount: '412.5' },
  ]);

  // 0.0142031 BTC, and each costs a thousand dollars more than when they came
  market.setUsd('btc', market.usd('btc').plus(1000));
  expect(await ask('/api/v1/coin_accounts/me?coin_currency=btc')).toMatchObject({ one_day_pnl_in_usd: '14.20' });
  await close();
});
