/*
 * Asks for the joint list of a coin wallet and of a fiat wallet, and checks its order, its length
 * and that both kinds are in it.
 */
import type { DepositWithdrawalHistoryItem } from '@/features/wallet/dashboard/details/records';
import { useExchange } from '../testing';

const exchange = useExchange();

test.each([
  ['coin', 'usdt'],
  ['fiat', 'vnd'],
])('the latest deposits and withdrawals of a %s wallet stand in one list, newest first', async (type, currency) => {
  const path = `/api/v2/${type}_histories/latest_${type}_deposits_and_withdrawals?currency=${currency}&limit=5`;
  const entries: DepositWithdrawalHistoryItem[] = (await exchange.as('linh')('GET', path)).body;
  const times = entries.map(one => one.created_at_timestamp);
  // Sorts a copy: sorting `times` itself would compare it with itself and pass in whatever order.
  expect(times).toEqual([...times].sort((a, b) => b - a));
  expect(entries).toHaveLength(5);
  expect(new Set(entries.map(one => one.type))).toEqual(new Set(['deposit', 'withdrawal']));
});
