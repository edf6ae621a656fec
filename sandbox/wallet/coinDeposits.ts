import Big from 'big.js';
import type { CoinDeposit } from '@/wallet/dashboard/histories/coin-deposits/records';
import { type Sandbox, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { pageOf } from '../p2p/offers/profiles';

/** How long a network takes to confirm a coin. */
const CONFIRMATION = 10_000;

interface Coins {
  coin: string;
  amount: Big.BigSource;
  address: string;
}

/** Coins from outside. They are seen at once, and count when their network has confirmed them. */
export function coinDeposits({ api, clock, rooms, ledger }: Sandbox) {
  const deposits: { owner: SandboxUser; record: CoinDeposit }[] = [];
  const tell = ({ id }: SandboxUser, topic: string, deposit: CoinDeposit) =>
    rooms.send(`${id}:personal`, 'event', { topic, deposit });

  api.get<{ Querystring: { coin_currency?: string; address?: string; page?: string } }>(
    '/api/v1/coin_deposits',
    async request => {
      const reader = signedIn(request);
      const { coin_currency, address, ...page } = request.query;
      const own = deposits
        .filter(({ owner, record }) => owner === reader && record.coin_currency === coin_currency)
        .filter(({ record }) => !address || record.coin_address === address);
      const { items, meta } = pageOf(own.reverse(), { per_page: '4', ...page });
      return { coin_deposits: items.map(({ record }) => record), meta };
    },
  );

  return (owner: SandboxUser, { coin, amount, address }: Coins) => {
    const record: CoinDeposit = {
      id: deposits.length + 1,
      coin_currency: coin,
      coin_address: address,
      coin_amount: new Big(amount).toFixed(),
      created_at_timestamp: clock.seconds(),
      status: 'pending',
    };
    deposits.push({ owner, record });
    tell(owner, 'deposit_created', record);
    clock.after(CONFIRMATION, () => {
      record.status = 'processed';
      tell(owner, 'deposit_updated', record);
      ledger.deposit(owner.id, coin, amount, { type: 'deposit' });
    });
  };
}
