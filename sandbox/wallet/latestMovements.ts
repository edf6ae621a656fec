/*
 * Answers two requests, one for coins and one for fiat, with a person's deposits and withdrawals
 * in a single list. Each takes the signed-in user's entries from the two books concerned, keeps
 * those of the currency asked for, marks them by type and leaves order and length to `newest`.
 */
import type { DepositWithdrawalHistoryItem } from '@/features/wallet/dashboard/details/records';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { arrivedCoins } from './arrivedCoins';
import { depositBook } from './fiat/deposits/depositBook';
import { withdrawalBook } from './fiat/withdrawals/withdrawalBook';
import { isGift, outgoingCoins } from './withdrawals/outgoingCoins';

type Query = { Querystring: { currency?: string; limit?: string } };

/**
 * Sorts in place, so it must be given a new array, as both callers do. The limit comes as text
 * from the address: with "5" the five latest stay, without one thirty.
 */
const newest = (entries: DepositWithdrawalHistoryItem[], limit = '30') =>
  entries.sort((a, b) => b.created_at_timestamp - a.created_at_timestamp).slice(0, Number(limit));

/** What came into a wallet and left it last, in one list. */
export const latestMovements: SandboxFeature = sandbox => {
  const { api } = sandbox;

  api.get<Query>('/api/v2/coin_histories/latest_coin_deposits_and_withdrawals', async request => {
    const user = signedIn(request);
    const { currency, limit } = request.query;
    const isAsked = ({ coin_currency }: { coin_currency: string }) => coin_currency === currency;
    const deposits = arrivedCoins(sandbox).of(user).filter(isAsked);
    // Gifts are kept with the outgoing coins but aren't withdrawals, so they are left out.
    const withdrawals = outgoingCoins(sandbox)
      .of(user)
      .filter(one => isAsked(one) && !isGift(one));
    return newest(
      [
        ...deposits.map(one => ({ ...one, type: 'deposit' })),
        ...withdrawals.map(one => ({ ...one, type: 'withdrawal' })),
      ],
      limit,
    );
  });
  api.get<Query>('/api/v2/fiat_histories/latest_fiat_deposits_and_withdrawals', async request => {
    const user = signedIn(request);
    const { currency = '', limit } = request.query;
    // Fiat records carry their currency in capitals, while the address may say `vnd`. Coins above
    // are compared as they are.
    const isAsked = ({ record }: { record: { currency: string } }) => record.currency === currency.toUpperCase();
    const deposits = depositBook(sandbox).of(user).filter(isAsked);
    const withdrawals = withdrawalBook(sandbox).of(user).filter(isAsked);
    // `type` and `ref` stand behind the spread, so they win over fields of the same name in the
    // record. A withdrawal with id 12 gets the ref W12.
    return newest(
      [
        ...deposits.map(({ record }) => ({ ...record, type: 'deposit' })),
        ...withdrawals.map(({ record }) => ({ ...record, type: 'withdrawal', ref: `W${record.id}` })),
      ],
      limit,
    );
  });
};
