/*
 * Plays a long run of random deposits, sendings, confirmations, cancellations and waits against
 * the sandbox, then checks the ledger against the records. Three users send three coins to
 * addresses, to each other and as gifts. The test keeps its own count of what was paid in, and the
 * final loop compares balances, frozen amounts and histories with it.
 */
import Big from 'big.js';
import { makeRandom } from '../../core/random';
import { useExchange } from '../../testing';
import { isGift, outgoingCoins } from './outgoingCoins';

const exchange = useExchange();

const names = ['linh', 'chidi', 'hoa'];
/** How each coin goes to an address: with a fixed fee, with a part of the amount, and on a chain of its own. */
const ways = {
  usdt: { coin_layer: 'tron', coin_address: 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8', fee: () => '1' },
  usdc: { coin_layer: 'bsc', coin_address: `0x${'a'.repeat(40)}`, fee: (amount: Big) => amount.div(1000).toFixed() },
  btc: { coin_address: 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq', fee: () => '0.0001' },
};
const coins = Object.keys(ways) as (keyof typeof ways)[];
const sum = (amounts: Big.BigSource[]) => amounts.reduce<Big>((total, one) => total.plus(one), new Big(0)).toFixed();

test('after 200 random movements every balance, locked amount and history adds up to the last digit', async () => {
  const { sandbox, as } = exchange;
  const { ledger, users, operator, clock } = sandbox;
  // The fixed seed makes each run play the same moves, so a failure can be repeated.
  const random = makeRandom(11);
  const ask = Object.fromEntries(names.map(name => [name, as(name)]));
  // A balance still includes what is frozen, so coins under way count as held until they really
  // leave.
  const held = (coin: string) => sum(names.map(name => ledger.account(users.named(name).id, coin).balance));
  // Starts with the opening balances; the deposit move adds to it.
  const paidIn = Object.fromEntries(coins.map(coin => [coin, [held(coin)]]));
  const start = clock.seconds();
  // Leaves out records dated before the test began, as their coins were never part of the sums
  // here.
  const sent = () =>
    outgoingCoins(sandbox)
      .all()
      .filter(({ record }) => record.created_at_timestamp >= start);
  const waiting: { name: string; id: number; code?: string }[] = [];

  const post = async (name: string, path: string, body?: object) => (await ask[name]?.('POST', path, body))?.body;
  const hold = (name: string, id?: number) => {
    // A refused request has no id and leaves nothing to confirm. The code must be read right away,
    // while its letter is still the newest.
    if (id) waiting.push({ name, id, code: operator.letters()[0]?.code });
  };
  const moves: ((name: string, coin: keyof typeof ways, coin_amount: string) => unknown)[] = [
    (name, coin, amount) => {
      ledger.deposit(users.named(name).id, coin, amount, { type: 'deposit' });
      paidIn[coin]?.push(amount);
    },
    async (name, coin_currency, coin_amount) => {
      // `fee` is a function and has to stay out of the body; the rest holds the address and, where
      // there is one, the layer. For 25 USDC the fee comes to 0.025.
      const { fee, ...to } = ways[coin_currency];
      const facts = { withdrawal_type: 'withdraw_to_wallet', withdrawal_fee: fee(new Big(coin_amount)) };
      const coin_withdrawal = { coin_currency, coin_amount, ...to, ...facts };
      hold(name, (await post(name, '/api/v1/coin_withdrawals', { coin_withdrawal })).id);
    },
    async (name, coin_currency, coin_amount) => {
      const to = { withdrawal_type: 'donate_to_username', receiver_username: random.pick(names) };
      const coin_withdrawal = { coin_currency, coin_amount, ...to };
      hold(name, (await post(name, '/api/v1/coin_withdrawals', { coin_withdrawal })).id);
    },
    async (name, coin_currency, coin_amount) => {
      // Mail to `nobody` belongs to none of the three, so such a gift stays with its sender.
      const to = { withdrawal_type: 'lucky_money', receiver_email: `${random.pick([...names, 'nobody'])}@example.com` };
      const gift = { coin_currency, coin_amount, ...to };
      hold(name, (await post(name, '/api/v1/coin_gifts', gift)).action_confirmation_id);
    },
    async () => {
      // Taking the entry out means each confirmation is tried once. With nothing waiting, `name`
      // is undefined and the move does nothing.
      const { name, id, code } = waiting.splice(random.between(0, waiting.length - 1), 1)[0] ?? {};
      if (name) await post(name, `/api/v1/action_confirmations/${id}/confirm`, { token: code });
    },
    async () => {
      // May well pick one that is already over or on its network: the refusal must leave the sums
      // alone too.
      const { owner, record } = random.pick(sent()) ?? {};
      const list = record && isGift(record) ? 'coin_gifts' : 'coin_withdrawals';
      if (owner) await post(owner.record.username, `/api/v1/${list}/${record?.id}/cancel`);
    },
    () => clock.advance(random.between(1, 8) * 1000),
  ];
  for (let count = 0; count < 200; count++) {
    const coin = random.pick(coins);
    // Gives 0.0005 to 0.00999999 BTC, and 3 to 99.99 of the other coins, within two decimals.
    const amount = coin === 'btc' ? random.between(50_000, 999_999) / 1e8 : random.between(300, 9999) / 100;
    await random.pick(moves)(random.pick(names), coin, new Big(amount).toFixed());
  }

  const all = sent().map(({ owner, record }) => ({
    ...record,
    owner,
    whole: new Big(record.coin_amount).plus(record.withdrawal_fee),
  }));
  // Proves that the run got into all six states. A new seed, or moves in another order, may miss
  // one and fail here although the sums are right.
  expect([...new Set(all.map(({ status }) => status))].sort()).toEqual([
    'approved',
    'cancelled',
    'pending',
    'processing',
    'received',
    'unconfirmed',
  ]);
  for (const coin of coins) {
    const ofCoin = all.filter(one => one.coin_currency === coin);
    for (const user of names.map(users.named)) {
      const underWay = ofCoin.filter(one => one.owner === user && !one.processed_at_timestamp);
      // What is frozen must be exactly the amounts and fees of everything not yet over.
      expect(ledger.account(user.id, coin).frozen).toBe(sum(underWay.map(({ whole }) => whole)));
      expect(ledger.available(user.id, coin).toFixed()).toBe(sum(ledger.changes(user.id, coin).map(one => one.amount)));
    }
    // What went to one of them is still there.
    const gone = ofCoin.filter(one => one.status === 'approved' && 'coin_address' in one && one.coin_address);
    // Only approved sendings to an address left the three wallets, each with its fee. For
    // instance, 500 paid in and one withdrawal of 100 with a fee of 1 must leave 399.
    expect(held(coin)).toBe(new Big(sum(paidIn[coin] ?? [])).minus(sum(gone.map(({ whole }) => whole))).toFixed());
  }
});
