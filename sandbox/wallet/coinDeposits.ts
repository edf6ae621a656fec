import Big from 'big.js';
import type { CoinDeposit } from '@/wallet/dashboard/histories/coin-deposits/records';
import { pageOf } from '../core/paging';
import { forPeople, type People } from '../core/people';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { depositAddress } from './depositAddress';

/** How long a network takes to confirm a coin. */
const CONFIRMATION = 10_000;

const statuses =
  'pending ready awaiting verifying refunding informed processed approved verified refunded illegal cancelled';
/** Past deposits, newest first. What came of them was spent since. */
const people: People<string[]> = { linh: statuses.split(' ') };
const DAY = 24 * 3600;

interface Coins {
  coin: string;
  amount: Big.BigSource;
  address: string;
}

/** Coins from outside. They are seen at once, and count when their network has confirmed them. */
export const arrivedCoins = service(sandbox => {
  const { clock, rooms, ledger, random } = sandbox;
  const deposits: { owner: SandboxUser; record: CoinDeposit }[] = [];
  const tell = ({ id }: SandboxUser, topic: string, deposit: CoinDeposit) =>
    rooms.send(`${id}:personal`, 'event', { topic, deposit });

  const add = (owner: SandboxUser, record: Omit<CoinDeposit, 'id'>) => {
    const deposit = { ...record, id: deposits.length + 1 };
    deposits.push({ owner, record: deposit });
    return deposit;
  };
  forPeople(sandbox, people, (owner, past) => {
    for (const [at, status] of [...past].reverse().entries()) {
      const [coin_currency, coin_amount] = at % 2 ? ['btc', `0.00${at + 12}`] : ['usdt', `${at * 7 + 15}`];
      const created_at_timestamp = clock.seconds() - (past.length - at) * 3 * DAY;
      const coin_address = depositAddress(coin_currency, random);
      add(owner, { status, coin_currency, coin_amount, coin_address, created_at_timestamp });
    }
  });

  return {
    /** Newest first. */
    of: (user: SandboxUser) => deposits.flatMap(({ owner, record }) => (owner === user ? [record] : [])).reverse(),
    receive(owner: SandboxUser, { coin, amount, address }: Coins) {
      const record = add(owner, {
        coin_currency: coin,
        coin_address: address,
        coin_amount: new Big(amount).toFixed(),
        created_at_timestamp: clock.seconds(),
        status: 'pending',
      });
      tell(owner, 'deposit_created', record);
      clock.after(CONFIRMATION, () => {
        record.status = 'processed';
        tell(owner, 'deposit_updated', record);
        ledger.deposit(owner.id, coin, amount, { type: 'deposit' });
      });
    },
  };
});

export const coinDeposits: SandboxFeature = sandbox => {
  type Query = { coin_currency?: string; address?: string; page?: string };
  sandbox.api.get<{ Querystring: Query }>('/api/v1/coin_deposits', async request => {
    const { coin_currency, address, ...page } = request.query;
    const own = arrivedCoins(sandbox)
      .of(signedIn(request))
      .filter(record => record.coin_currency === coin_currency && (!address || record.coin_address === address));
    const { items, meta } = pageOf(own, { per_page: '4', ...page });
    return { coin_deposits: items, meta };
  });
};
