/*
 * Checks that the reasons for locked money add up to what the ledger holds frozen, for all users
 * while time passes, and then follows single locks through the request that shows them.
 */
import Big from 'big.js';
import { useExchange } from '../testing';
import { heldMoney } from './frozenBalances';

const exchange = useExchange();
const frozen = async (username: string, currency: string) =>
  (await exchange.as(username)('GET', `/api/v1/my_frozen_balances?currency=${currency}&country_code=vn`)).body;

test('whatever is locked in anybody’s wallet has its reasons, to the last digit', () => {
  const { sandbox } = exchange;
  const { users, ledger, clock } = sandbox;
  // Time moves on between the checks, so that locks made or released by the clock are looked at as
  // well.
  for (let round = 0; round < 20; round++) {
    clock.advance(5000);
    for (const user of users.all())
      for (const currency of ledger.currencies(user.id)) {
        const reasons = [...heldMoney(sandbox)(user, currency).values()];
        const sum = reasons.reduce((all, amount) => all.plus(amount), new Big(0)).toFixed();
        // The name and the currency are compared along with the sum, so that a failure tells whose
        // wallet is off.
        expect([user.record.username, currency, sum]).toEqual([
          user.record.username,
          currency,
          ledger.account(user.id, currency).frozen,
        ]);
      }
  }
});

test('money on its way to a bank is locked until it has left; a trade’s coins are for as long as it runs', async () => {
  const { ledger, users } = exchange.sandbox;
  const { id } = users.named('thandi');
  // The token of a bank's currency: its withdrawal has to show up under the fiat balances and not
  // among the coins held.
  ledger.freeze(id, 'zark', '250.5', { type: 'withdrawal', ref: '1' });
  ledger.freeze(id, 'btc', '0.01', { type: 'trade', ref: 'T1' });
  expect(await frozen('thandi', 'zark')).toMatchObject({
    coin_balances: { held: [] },
    fiat_frozen_balances: { pending_withdrawal_amount: 250.5, locked_fiat_deposit_amount: 0 },
    fiat_currency: 'ZAR',
  });
  expect((await frozen('thandi', 'btc')).coin_balances.held).toEqual([{ reason: 'trade', amount: '0.01' }]);
  // Carries the same type as the freeze, because amounts are netted by reason: 0.01 less 0.01
  // leaves zero, and a reason at zero isn't listed.
  ledger.unfreeze(id, 'btc', '0.01', { type: 'trade', ref: 'T1' });
  expect((await frozen('thandi', 'btc')).coin_balances.held).toEqual([]);
  // One deposit waits for a proof, and the proof of another is being looked at.
  expect((await frozen('linh', 'vnd')).fiat_frozen_balances.locked_fiat_deposit_amount).toBe(650_000 + 2_000_000);
});
