import Big from 'big.js';
import type { FrozenBalances, HeldFor } from '@/features/rewards/frozen-balances/records';
import { forPeople, type People } from '../core/people';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { downline } from '../launchpad/mining/downline';
import { moneyOf, tokenOf } from '../wallet/accounts';
import { depositBook } from '../wallet/fiat/deposits/depositBook';

/** What people are told of the causes in the ledger. Those that lead into an investment or a loan have many names. */
const reasons: Record<string, HeldFor> = {
  trade: 'trade',
  withdrawal: 'withdrawal',
  coin_gift: 'gift',
  limit_order: 'order',
  amm_order: 'order',
  instant_order: 'order',
  mission: 'mission',
  merchant_charge: 'payment',
  chain: 'chain',
};

/** The proof is still to come, or being looked at: the money isn't in the wallet yet. */
const UNPROVED = ['locked_due_to_unverified_ownership', 'ownership_verifying'];

/** Coins that are locked on our own chain. */
const onChain: People<string> = { arjun: '120.5' };

/** What a user has set aside in a currency, for each reason. The ledger notes with each change why it was made. */
export const heldMoney = service(({ ledger }) => (user: SandboxUser, currency: string) => {
  const held = new Map<HeldFor, Big>();
  let last = new Big(0);
  for (const { type, amount, balance } of ledger.changes(user.id, currency).reverse()) {
    const reason = reasons[type] ?? 'investment';
    // What left the free balance, and is the user's still.
    const more = new Big(balance).minus(last).minus(amount);
    held.set(reason, (held.get(reason) ?? new Big(0)).plus(more));
    last = new Big(balance);
  }
  return new Map([...held].filter(([, amount]) => amount.gt(0)).map(([reason, amount]) => [reason, amount.toFixed()]));
});

export const frozenBalances: SandboxFeature = sandbox => {
  const { api, ledger } = sandbox;
  forPeople(sandbox, onChain, (user, locked) => {
    const cause = { type: 'chain' };
    ledger.deposit(user.id, 'kovra', locked, cause);
    ledger.freeze(user.id, 'kovra', locked, cause);
  });

  const unproved = (user: SandboxUser, money: string) =>
    depositBook(sandbox)
      .of(user)
      .filter(({ record }) => record.currency.toLowerCase() === money)
      .filter(({ record }) => UNPROVED.includes(record.status))
      .reduce((sum, { record }) => sum.plus(record.fiat_amount), new Big(0));

  api.get<{ Querystring: { currency?: string } }>(
    '/api/v1/my_frozen_balances',
    async (request): Promise<FrozenBalances> => {
      const user = signedIn(request);
      const asked = request.query.currency?.toLowerCase() ?? '';
      const currency = tokenOf(asked) ?? asked;
      const money = moneyOf(currency);
      const { chain, ...held } = Object.fromEntries(heldMoney(sandbox)(user, currency));
      const leaving = held.withdrawal ?? '0';
      if (money) delete held.withdrawal;
      return {
        coin_balances: {
          locked_on_blockchain: chain,
          held: Object.entries(held).map(([reason, amount]) => ({ reason, amount })),
        },
        giveAwayOperations: currency === 'kovra' ? downline(sandbox).lockedReward(user) : {},
        ...(money && {
          fiat_currency: money.toUpperCase(),
          fiat_frozen_balances: {
            pending_withdrawal_amount: Number(leaving),
            locked_fiat_deposit_amount: unproved(user, money).toNumber(),
          },
        }),
      };
    },
  );
};
