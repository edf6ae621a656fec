import type Big from 'big.js';
import { growth } from '@/features/invest/lending/maths/growth';
import type { LendingPosition, LendingReserve } from '@/features/invest/lending/records';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { coinCurrencyConfig } from '../../environment/coins';
import { cut, Exact } from '../../swap/coins';
import { type Terms, terms } from './terms';

/** The pool's own account. It holds what is not lent out. */
export const POOL = -3;
/** So often, in seconds, the pool tells its amounts anew. Interest runs by the second all the while. */
export const UPDATED_EVERY = 10;

/** So many digits are told. They lie far behind the last one that is ever paid. */
const TOLD = 24;

/** An amount that grows. It is never rounded: only what is paid is. */
interface Entry {
  amount: Big;
  /** Unix seconds. */
  since: number;
  /** Without the interest. */
  principal: Big;
}
type Side = 'deposits' | 'borrows';

const nothing = new Exact(0);
const rateOf = (side: Side, coin: string) => (terms[coin] as Terms)[side === 'deposits' ? 'supplyRate' : 'borrowRate'];

/** Who has what in the pool, and owes it what. */
export const lendingAccounts = service(({ clock, ledger }) => {
  const people = new Map<SandboxUser, Record<Side, Map<string, Entry>>>();
  for (const [coin, { cash }] of Object.entries(terms)) ledger.deposit(POOL, coin, cash, { type: 'liquidity' });
  const opened = clock.seconds();

  const bookOf = (user: SandboxUser, side: Side) => {
    const own = people.get(user) ?? { deposits: new Map(), borrows: new Map() };
    people.set(user, own);
    return own[side];
  };
  const updatedAt = () => clock.seconds() - (clock.seconds() % UPDATED_EVERY);
  const amountAt = (side: Side, coin: string, entry: Entry | undefined, at: number) =>
    entry ? growth(rateOf(side, coin), at - entry.since).times(entry.amount) : nothing;
  const of = (user: SandboxUser, side: Side, coin: string, at = clock.seconds()) =>
    amountAt(side, coin, bookOf(user, side).get(coin), at);

  return {
    /** What it is to the last digit, with the interest up to this second. */
    of,
    /** Puts something to an amount, or takes from it. What is too small to be paid out stays the pool's. */
    change(user: SandboxUser, side: Side, coin: string, by: Big, since = clock.seconds()) {
      const book = bookOf(user, side);
      const before = of(user, side, coin);
      const amount = before.plus(by);
      if (cut(amount, coin).lte(0)) return void book.delete(coin);
      const principal = book.get(coin)?.principal ?? nothing;
      // What is taken out takes its part of the interest along.
      const rest = by.gt(0) ? principal.plus(by) : principal.times(amount).div(before);
      book.set(coin, { amount, since, principal: rest });
    },
    borrowers: () => [...people].flatMap(([user, { borrows }]) => (borrows.size > 0 ? [user] : [])),
    /** As its owner reads it: with the interest up to now, or up to the last update. */
    position(user: SandboxUser, at = updatedAt()): LendingPosition {
      return {
        deposits: [...bookOf(user, 'deposits')].map(([currency, entry]) => {
          const amount = amountAt('deposits', currency, entry, at);
          return {
            currency,
            original_deposited_amount: cut(entry.principal, currency).toFixed(),
            supply_apy: rateOf('deposits', currency),
            total_liquidity_amount: amount.round(TOLD).toFixed(),
            total_liquidity_amount_ceil: cut(amount, currency).toFixed(),
          };
        }),
        borrows: [...bookOf(user, 'borrows')].map(([currency, entry]) => ({
          currency,
          total_borrowed_amount: amountAt('borrows', currency, entry, at).round(TOLD).toFixed(),
        })),
      };
    },
    reserves: (): LendingReserve[] =>
      Object.entries(terms).map(([currency, coin]) => {
        const at = updatedAt();
        const others = growth(coin.borrowRate, at - opened).times(coin.lent);
        const owed = [...people.keys()].reduce((sum, user) => sum.plus(of(user, 'borrows', currency, at)), others);
        return {
          currency,
          name: coinCurrencyConfig.coin_names[currency] ?? currency,
          loan_to_value_ratio: coin.loanToValue,
          alert_margin_call_ratio: coin.marginCall,
          liquidation_threshold: coin.liquidation,
          supply_apy: coin.supplyRate,
          borrow_apy: coin.borrowRate,
          updated_at_timestamp: at,
          available_liquidity: ledger.available(POOL, currency).toFixed(),
          total_borrowed: cut(owed, currency).toFixed(),
          supply_limit: String(coin.limit),
        };
      }),
  };
});
