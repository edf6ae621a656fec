/*
 * Keeps the coin deposits of the sandbox's users in one list and plays the network's part in
 * confirming them. The list starts with past deposits, which send no events and touch no balance
 * here. New ones come in through `receive`, which sets two timers on the sandbox clock: the first
 * makes a deposit "verifying", the second "processed" or "illegal". Only "processed" reaches the
 * ledger. Readers get the same record objects that the timers change later.
 */
import Big from 'big.js';
import type { CoinDeposit } from '@/features/wallet/dashboard/histories/coin-deposits/records';
import { forPeople, type People } from '../core/people';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { coinCurrencyConfig } from '../environment/coins';
import { depositAddress, depositLayer } from './depositAddress';
import { transactionHash } from './withdrawals/transactionHash';

/** How often a network adds a block, in ms, and after how many of them a coin counts as arrived. */
const BLOCK = 2500;
const BLOCKS = 4;

/** Past deposits, newest first. What came of them was spent since. */
const people: People<string[]> = { linh: 'processed refunding processed refunded processed illegal'.split(' ') };
const DAY = 24 * 3600;

interface Coins {
  coin: string;
  amount: Big.BigSource;
  address: string;
  network?: string;
}

/** Less than that is lost. */
export const minimumOf = (coin: string, network?: string) => {
  // A minimum for the coin on this network, such as `usdt_tron`, wins over one for the coin alone.
  // Without either, any amount counts.
  const { min_deposits: minimums = {} } = coinCurrencyConfig;
  return minimums[`${coin}_${network}`] ?? minimums[coin] ?? 0;
};

/** Coins from outside. They are seen at once, and count when their network has confirmed them block by block. */
export const arrivedCoins = service(sandbox => {
  const { clock, rooms, ledger, random } = sandbox;
  const deposits: { owner: SandboxUser; record: CoinDeposit }[] = [];

  const add = (owner: SandboxUser, { coin, amount, address, network = depositLayer(coin) }: Coins, status: string) => {
    const record: CoinDeposit = {
      id: deposits.length + 1,
      coin_currency: coin,
      coin_address: address,
      coin_amount: new Big(amount).toFixed(),
      created_at_timestamp: clock.seconds(),
      network,
      tx_hash: transactionHash(network ?? coin, random),
      status,
    };
    deposits.push({ owner, record });
    return record;
  };
  forPeople(sandbox, people, (owner, past) => {
    // Ids and list order follow the calls of `add`, so the newest-first statuses are turned round.
    // Of linh's six, `at` 0 is "illegal", 15 USDT, 18 days old; `at` 5 is "processed", 0.0017 BTC,
    // 3 days old.
    for (const [at, status] of [...past].reverse().entries()) {
      const [coin, amount] = at % 2 ? (['btc', `0.00${at + 12}`] as const) : (['usdt', `${at * 7 + 15}`] as const);
      const record = add(owner, { coin, amount, address: depositAddress(coin, random) }, status);
      record.created_at_timestamp -= (past.length - at) * 3 * DAY;
    }
  });

  const change = (owner: SandboxUser, deposit: CoinDeposit, status: string) => {
    deposit.status = status;
    rooms.send(`${owner.id}:personal`, 'event', { topic: 'deposit_updated', deposit });
  };

  return {
    /** Newest first. */
    of: (user: SandboxUser) => deposits.flatMap(({ owner, record }) => (owner === user ? [record] : [])).reverse(),
    receive(owner: SandboxUser, coins: Coins) {
      const { coin, amount } = coins;
      const deposit = add(owner, coins, 'pending');
      rooms.send(`${owner.id}:personal`, 'event', { topic: 'deposit_created', deposit });
      clock.after((BLOCK * BLOCKS) / 2, () => change(owner, deposit, 'verifying'));
      // With 2500 ms a block this runs 10 seconds after arrival, the step above after 5. An amount
      // equal to the minimum passes; a smaller one ends as "illegal" before the ledger is touched.
      clock.after(BLOCK * BLOCKS, () => {
        if (new Big(amount).lt(minimumOf(coin, deposit.network))) return change(owner, deposit, 'illegal');
        change(owner, deposit, 'processed');
        ledger.deposit(owner.id, coin, amount, { type: 'deposit' });
      });
      return deposit;
    },
  };
});
