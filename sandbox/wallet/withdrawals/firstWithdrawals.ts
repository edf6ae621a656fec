/*
 * Fills the sandbox with sendings from the past, so that a history is there from the start. Each
 * row of the table holds what matters about one sending; the loop adds dates and, for those to an
 * address, an address and a hash, and hands the result to outgoingCoins. Rows without a network
 * are gifts and bring their receiver in "to".
 */
import type { CoinGift, CoinWithdrawal } from '@/features/wallet/coin/withdrawal/records';
import { forPeople, type People } from '../../core/people';
import { makeRandom } from '../../core/random';
import type { SandboxFeature } from '../../core/sandbox';
import { depositAddress } from '../depositAddress';
import { outgoingCoins } from './outgoingCoins';
import { transactionHash } from './transactionHash';

type Past = Pick<CoinWithdrawal | CoinGift, 'coin_currency' | 'coin_amount' | 'withdrawal_fee' | 'status'> & {
  /** On which network it was sent to an address; without one it went to a person. */
  network?: string;
  to?: Partial<CoinWithdrawal> | Partial<CoinGift>;
};

/**
 * Shared parts of the rows below; each row adds its amount and status.
 */
const usdt = { coin_currency: 'usdt', withdrawal_fee: '1', network: 'tron' };
const btc = { coin_currency: 'btc', withdrawal_fee: '0.0001', network: 'btc' };
const toUser = { withdrawal_type: 'donate_to_username', receiver_username: 'hoa' } as const;
const lucky = { withdrawal_type: 'lucky_money', receiver_username: 'hoa', message: 'Chúc mừng năm mới!' } as const;
const toPhone = { withdrawal_type: 'donate_to_phone_number', receiver_phone_number: '+84 912 345 678' } as const;
/**
 * Has no network, which is what makes a row a gift.
 */
const given = { coin_currency: 'usdt', withdrawal_fee: '0' };

/** Oldest first. What they brought or cost was settled long ago. */
const people: People<Past[]> = {
  linh: [
    { ...usdt, coin_amount: '120', status: 'approved' },
    { ...btc, coin_amount: '0.004', status: 'approved' },
    { ...given, coin_amount: '5', status: 'received', to: lucky },
    { ...usdt, coin_amount: '45.5', status: 'error' },
    { ...usdt, coin_amount: '45.5', status: 'approved' },
    { ...given, coin_amount: '10', status: 'approved', to: toUser },
    { ...given, coin_amount: '3', status: 'expired', to: toPhone },
    { ...btc, coin_amount: '0.0021', status: 'cancelled' },
    { ...usdt, coin_amount: '80', status: 'cancelled' },
    { ...given, coin_amount: '8', status: 'cancelled', to: lucky },
    { ...usdt, coin_amount: '18.25', status: 'approved' },
  ],
};

const DAY = 24 * 3600;

export const firstWithdrawals: SandboxFeature = sandbox => {
  const { clock, options } = sandbox;
  // Draws happen row by row, so adding or moving a row changes the addresses and hashes of those
  // after it.
  const random = makeRandom(options.seed + 11); // its own chance: what is drawn here changes nothing elsewhere
  forPeople(sandbox, people, (owner, past) => {
    for (const [at, { network, to, ...facts }] of past.entries()) {
      const { coin_currency: coin, status } = facts;
      // Four days apart, the last row four days ago: with 11 rows the first is 44 days old. That
      // keeps them all outside the 24 hours that the daily quota counts.
      const created_at_timestamp = clock.seconds() - (past.length - at) * 4 * DAY;
      // Stays undefined for gifts, and spreading undefined adds nothing.
      const address = network && {
        withdrawal_type: 'withdraw_to_wallet' as const,
        coin_address: depositAddress(coin, random),
        coin_layer: network === coin ? undefined : network,
        tx_hash: status === 'approved' ? transactionHash(network, random) : undefined,
      };
      // Processed 20 to 900 seconds after it was made, whatever its status.
      const times = { created_at_timestamp, processed_at_timestamp: created_at_timestamp + random.between(20, 900) };
      // "to" is spread last, so its fields win. The cast is needed because some of these records
      // are gifts.
      outgoingCoins(sandbox).remember(owner, { ...facts, ...times, ...address, ...to } as CoinWithdrawal);
    }
  });
};
