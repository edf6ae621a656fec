import type { DepositWithdrawalHistoryItem } from '@/wallet/dashboard/details/records';
import { useExchange } from '../testing';

const exchange = useExchange();

test("a wallet's latest deposits and withdrawals stand in one list, newest first", async () => {
  const path = '/api/v2/coin_histories/latest_coin_deposits_and_withdrawals?currency=usdt&limit=5';
  const coins: DepositWithdrawalHistoryItem[] = (await exchange.as('linh')('GET', path)).body;
  const times = coins.map(one => one.created_at_timestamp);
  expect(times).toEqual([...times].sort((a, b) => b - a));
  expect(coins).toHaveLength(5);
  expect(new Set(coins.map(({ type }) => type))).toEqual(new Set(['deposit', 'withdrawal']));
});
